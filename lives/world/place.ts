import { type App, startApp } from './app.ts';
import type { Device } from './device.ts';
import type { Fate } from './fates.ts';

/** By then the device has taken who is signed in. */
const KEPT_MS = 300;

interface PlaceOptions<Screen> {
  device: Device;
  /** The requests that `trouble` names. */
  requests: Record<string, RegExp>;
  /** Opens what somebody has before them in a new run of the app. */
  show: (app: App) => Screen;
  onStart?: () => void;
  /** Also at a start that finds somebody signed in. */
  onSignIn?: (name: string) => void;
}

export type Place = ReturnType<typeof createPlace<{ close(): void }>>;

/** Where somebody uses the app: a phone, or a tab. Whatever ends it, they open it again. */
export function createPlace<Screen extends { close(): void }>(options: PlaceOptions<Screen>) {
  const { device, requests, show, onStart, onSignIn } = options;
  const { clock, line, server } = device.world;
  const place = {
    device,
    app: undefined as unknown as App,
    screen: undefined as unknown as Screen,
    user: () => place.app.doors.sessionUserId(),

    async open() {
      const app = startApp(device);
      place.app = app;
      onStart?.();
      place.screen = show(app);
      app.doors.subscribeAccountChange(() => {
        const user = place.user();
        // A sign-in over which the app ends may not have been kept.
        if (user) clock.at(KEPT_MS, () => place.user() === user && onSignIn?.(user), app);
      });
      await clock.pass(1500);
    },
    /** Goes elsewhere in the app, and comes back. */
    async reopen() {
      place.screen.close();
      await clock.pass(50);
      if (place.app.hasEnded) return;
      place.screen = show(place.app);
      await clock.pass(500);
    },
    async leave(ms: number) {
      place.app.tell('state', 'background');
      await clock.pass(ms);
      place.app.tell('state', 'active');
    },
    /** Null signs out. */
    async become(name: string | null) {
      if (place.user() === name) return;
      // It takes some taps to get there.
      await clock.pass(1500);
      if (place.user()) await signOut();
      if (name && !place.app.hasEnded) await signIn(name);
    },

    async meet(fate: Fate): Promise<void> {
      const { app } = place;
      switch (fate.do) {
        case 'wait':
          return clock.pass(fate.ms);
        case 'trouble': {
          const { kind, times, lateMs } = fate;
          line.troubles.push({ on: requests[fate.on] ?? /./, kinds: [kind], times, lateMs });
          return;
        }
        case 'end':
          app.endsAt = app.steps + 1 + fate.after;
          return;
        case 'away':
          return place.leave(fate.ms);
        case 'line':
          return device.connect(fate.is);
        case 'clock':
          device.shift += fate.by;
          return;
        case 'refuse':
          device.refusing = fate;
          return;
        case 'expire':
          server.expire(place.user() ?? '');
          if (fate.isHeard && place.user()) app.doors.expireSession();
          return;
        case 'account':
          return place.become(fate.name);
      }
    },
  };

  async function signIn(name: string) {
    const { doors } = place.app;
    const token = server.tokenFor(name);
    const email = `${name}@example.com`;
    const user = { id: name, username: name, displayName: name, email, accountType: null };
    doors.writeSession(
      doors.grantToSession({ accessToken: token, refreshToken: token, sessionId: token, user }),
    );
    await clock.pass(KEPT_MS);
  }
  async function signOut() {
    const { doors } = place.app;
    doors.writeSession(doors.endSession());
    await clock.pass(300);
  }
  return place;
}

/** Lives one step after the other. Who finds the app ended opens it again, unless they just wait. */
export async function through<Step extends { do: string; at?: number }, Here extends Place>(
  places: readonly [Here, ...Here[]],
  steps: readonly Step[],
  take: (step: Step, place: Here) => unknown,
): Promise<void> {
  for (const step of steps) {
    const place = places[step.at ?? 0] ?? places[0];
    if (place.app.hasEnded && step.do !== 'wait') await place.open();
    place.device.world.log(JSON.stringify(step));
    await take(step, place);
  }
}

/** From now on all is well, and whoever had to stop comes back. */
export async function recover(...places: Place[]): Promise<void> {
  for (const { app, device } of places) {
    const { line } = device.world;
    line.troubles = [];
    line.slowMs = 0;
    device.refusing = null;
    app.endsAt = Number.POSITIVE_INFINITY;
    device.connect(true);
  }
  places[0]?.device.world.log('--- all is well again');
  for (const place of places) {
    if (place.app.hasEnded) await place.open();
    await place.leave(1000);
  }
}
