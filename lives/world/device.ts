import type { App } from './app.ts';
import type { World } from './world.ts';

export type Device = ReturnType<typeof createDevice>;

interface DeviceOptions {
  isBrowser?: boolean;
  /** The phone's own store, as a run of the app finds it. */
  store?: (app: App) => object;
  /** Hears which pages the app opens outside of itself. */
  onPage?: (address: string) => void;
  /** Hears under which key it has refused to read or to write. */
  onRefuse?: (key: string) => void;
}

/** A phone, or a browser with its tabs. It outlives the app. */
export function createDevice(world: World, name: string, options: DeviceOptions = {}) {
  const { isBrowser = false, store = null, onPage = () => {}, onRefuse } = options;
  const kept = new Map<string, string>();
  const lines = new Map<string, Promise<unknown>>();
  const device = {
    world,
    name,
    isBrowser,
    store,
    onPage,
    apps: [] as App[],
    isOnline: true,
    /** What the app has told whoever holds it. */
    said: [] as { at: number; words: string; isGood: boolean }[],
    /** By how much its clock is wrong. */
    shift: 0,
    now: () => world.clock.now() + device.shift,
    /** The next of these on a key with that word is refused. */
    refusing: null as { how: 'read' | 'write'; key: string } | null,

    read(key: string): string | null {
      refuse('read', key);
      return kept.get(key) ?? null;
    },
    write(key: string, text: string, by: App) {
      refuse('write', key);
      kept.set(key, text);
      tellTabs(key, by);
    },
    remove(key: string, by: App) {
      kept.delete(key);
      tellTabs(key, by);
    },
    keys: () => [...kept.keys()],

    /** A tab at a time, and whoever ends makes room for the next. */
    inTurn(app: App, task: string, work: () => Promise<unknown>): Promise<unknown> {
      const turn = Promise.resolve(lines.get(task)).then(
        () => !app.hasEnded && Promise.race([work(), app.ended]),
      );
      lines.set(
        task,
        turn.catch(() => undefined),
      );
      return turn;
    },
    connect(isOnline: boolean) {
      if (device.isOnline === isOnline) return;
      device.isOnline = isOnline;
      for (const app of device.apps) app.tell('connection', {});
    },
  };

  function refuse(how: 'read' | 'write', key: string) {
    const { refusing } = device;
    if (refusing?.how !== how || !key.includes(refusing.key)) return;
    device.refusing = null;
    onRefuse?.(key);
    world.log(`  the device refuses to ${how} ${key}`);
    throw new Error(`The device refuses to ${how}`);
  }
  function tellTabs(key: string, by: App) {
    for (const other of device.apps) {
      if (other !== by && isBrowser) world.clock.at(5, () => other.tell('storage', { key }), other);
    }
  }
  return device;
}
