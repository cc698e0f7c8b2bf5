import vm from 'node:vm';

/** What Node knows and the phone's JavaScript engine doesn't: an app that asks a phone for it ends. */
const UNKNOWN_TO_PHONES = `
delete Array.fromAsync;
delete Array.prototype.toSorted;
delete RegExp.escape;
for (const name of ['toReversed', 'toSorted', 'with']) delete Uint8Array.prototype.__proto__[name];
for (const name of Object.getOwnPropertyNames(Intl)) {
  if (!/^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/.test(name)) delete Intl[name];
}`;

type Callable = Record<string, (...words: unknown[]) => void>;

/** Where the app's code runs: a world of its own, in which nothing goes on after its end. */
export type Engine = ReturnType<typeof createEngine>;

export function createEngine(onError: (text: string) => void) {
  const timers = new Set<NodeJS.Timeout>();
  const callable = new Map<string, () => Callable>();
  let hasEnded = false;

  function attempt(work: () => void) {
    if (hasEnded) return;
    try {
      work();
    } catch (error) {
      onError(String((error as Error)?.stack ?? error));
    }
  }
  const soon = (work: () => void) => void setImmediate(attempt, work);
  /** An answer from outside. An app that has ended never hears it. */
  const answer = <Value>(coming: Promise<Value>) =>
    new Promise<Value>((resolve, reject) => {
      coming.then(
        (value) => soon(() => resolve(value)),
        (error) => soon(() => reject(error)),
      );
    });

  const timer =
    (start: typeof setTimeout | typeof setInterval) =>
    (work: (...words: unknown[]) => void, ms?: number, ...words: unknown[]) => {
      const started = start(() => attempt(() => work(...words)), ms);
      timers.add(started);
      return started;
    };
  const clearTimer = (started: NodeJS.Timeout) => clearTimeout(started);

  const globals: Record<string, unknown> = vm.createContext({
    setTimeout: timer(setTimeout),
    setInterval: timer(setInterval),
    clearTimeout: clearTimer,
    clearInterval: clearTimer,
    requestAnimationFrame: (draw: (now: number) => void) =>
      timer(setTimeout)(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimer,
    HermesInternal: { hasPromise: () => true },
    TextEncoder,
    TextDecoder,
    atob,
    btoa,
    RN$registerCallableModule: (name: string, make: () => Callable) => callable.set(name, make),
  });
  vm.runInContext(UNKNOWN_TO_PHONES, globals);

  /** Calls what the app has registered for the phone. */
  function call(module: string, method: string, ...words: unknown[]) {
    soon(() => {
      const registered = callable.get(module)?.();
      registered?.[method]?.(...words);
    });
  }
  return {
    globals,
    onError,
    attempt,
    soon,
    answer,
    call,
    tell: (event: string, ...words: unknown[]) =>
      call('RCTDeviceEventEmitter', 'emit', event, ...words),
    run: (code: vm.Script) => attempt(() => code.runInContext(globals)),
    end() {
      hasEnded = true;
      timers.forEach(clearTimer);
    },
  };
}
