export type Clock = ReturnType<typeof createClock>;

interface Timer {
  at: number;
  work: () => void;
  /** Whoever waits for it. A timer of an app that has ended never rings. */
  app?: { hasEnded: boolean };
  isGone?: boolean;
}

const MOST_AT_ONCE = 30_000;

/** What microtasks there are runs before this resolves. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/** Time that passes only when a life says so. */
export function createClock(now = Date.UTC(2026, 4, 20, 9)) {
  const timers: Timer[] = [];
  return {
    now: () => now,
    at(ms: number, work: () => void, app?: Timer['app']): Timer {
      const timer: Timer = { at: now + Math.max(ms, 0), work, app };
      const place = timers.findLastIndex(({ at }) => at <= timer.at) + 1;
      timers.splice(place, 0, timer);
      return timer;
    },
    async pass(ms: number): Promise<void> {
      const end = now + ms;
      await settle();
      for (let rung = 0; (timers[0]?.at ?? Infinity) <= end; ) {
        const timer = timers.shift() as Timer;
        if (timer.isGone || timer.app?.hasEnded) continue;
        now = Math.max(now, timer.at);
        timer.work();
        await settle();
        rung += 1;
        if (rung > MOST_AT_ONCE) throw new Error('It never comes to rest');
      }
      now = end;
    },
  };
}
