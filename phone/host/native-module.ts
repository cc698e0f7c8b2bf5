type Listener = (...words: unknown[]) => void;

/** What all native parts have in common: the app hears of what happens in them. */
export class Emitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const others = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, others.add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }

  emit(event: string, ...words: unknown[]) {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...words);
  }
}

/** A native part that does what is `known`, and takes in silence whatever else the app asks of it. */
export function nativeModule(known: object = {}): Emitter {
  const module = Object.assign(new Emitter(), { getConstants: () => ({}) }, known);
  return new Proxy(module, {
    get(target, key) {
      if (key in target || typeof key === 'symbol') return Reflect.get(target, key);
      if (/^[A-Z][a-z]/.test(key)) return Emitter;
      return key.endsWith('Async') ? async () => null : () => undefined;
    },
  });
}
