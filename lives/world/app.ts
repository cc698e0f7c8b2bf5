import type { Device } from './device.ts';
import { loadApp } from './load-app.ts';

type Doors = typeof import('@/lives/doors.ts');
type News = 'state' | 'connection' | 'storage';

/** One run of the app, or one tab of it. */
export interface App extends ReturnType<typeof createApp> {
  doors: Doors;
}

/** From here on it runs until something ends it. */
export function startApp(device: Device): App {
  const app = createApp(device) as App;
  device.apps.push(app);
  app.doors = loadApp(device.world.code, app) as Doors;
  app.doors.toastQueue.add = ({ message, type }) => {
    if (app.hasEnded) return;
    const isGood = type === 'success';
    device.said.push({ at: device.world.clock.now(), words: message, isGood });
    device.world.log(`  says: ${message}`);
  };
  app.doors.showRoot();
  return app;
}

function createApp(device: Device) {
  const { clock, random, log } = device.world;
  const listeners: [News, (told: never) => void][] = [];
  const ended = Promise.withResolvers<void>();
  const app = {
    device,
    startedAt: clock.now(),
    endedAt: Number.POSITIVE_INFINITY,
    get hasEnded(): boolean {
      return app.endedAt < Number.POSITIVE_INFINITY;
    },
    ended: ended.promise,
    /** How often it has reached out, to the store or the network. */
    steps: 0,
    /** The step with which the system ends it. */
    endsAt: Number.POSITIVE_INFINITY,

    /** Does what leaves the app. Its end may come right before that, or right after. */
    reach<T>(work: () => T): T | undefined {
      if (app.hasEnded) return;
      app.steps += 1;
      if (app.steps < app.endsAt) return work();
      if (random.often(0.5)) work();
      app.end();
    },
    /** The same for whoever waits. After its end nobody does. */
    reachLater<T>(ms: number, work: () => T): Promise<T> {
      return new Promise((resolve, reject) => {
        const act = () => {
          try {
            const value = app.reach(work) as T;
            if (!app.hasEnded) resolve(value);
          } catch (error) {
            reject(error);
          }
        };
        clock.at(ms, act, app);
      });
    },
    /** Somebody looks what has come of a press. */
    moment: () => new Promise<void>((resolve) => void clock.at(300, resolve, app)),
    end() {
      log(`the app ends at its step ${app.steps}`);
      app.endedAt = device.world.endedAt = clock.now();
      device.apps = device.apps.filter((other) => other !== app);
      ended.resolve();
    },

    hear<T>(news: News, listener: (told: T) => void) {
      const entry: (typeof listeners)[number] = [news, listener];
      listeners.push(entry);
      return { remove: () => void listeners.splice(listeners.indexOf(entry), 1) };
    },
    tell(news: News, told: unknown) {
      for (const [other, listener] of [...listeners]) if (other === news) listener(told as never);
    },
  };
  return app;
}
