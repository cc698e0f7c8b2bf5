/*
 * Checks that the settings and marks of each user survive whatever happens to the app. A plan of
 * random steps is played on one phone, and beside it a record is kept of what each user, or the
 * guest, should have. Every step first changes the record and the app alike, then the screen is
 * compared with the record. Differences are reported through `complain`.
 */
import type { App } from '../world/app.ts';
import { createDevice } from '../world/device.ts';
import { createFates, type Fate } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { CHOICE_RULES } from './rules.ts';

// What is switched off stays off, and what is hidden, blocked or starred stays so, through sign-ins and ends of the app.

const SWITCHES = ['publish', 'autoSave'] as const;
const SETS = ['hidden', 'blocked', 'starred'] as const;

type Step =
  | Fate
  | { do: 'switch'; of: (typeof SWITCHES)[number]; on: boolean }
  | { do: 'mark'; of: (typeof SETS)[number]; id: string }
  | { do: 'restart' };

function plan(random: Random): Step[] {
  const { wait, ...fate } = createFates(random, [], []);
  // With only five ids, steps often meet one that is marked already and so take the mark away
  // again.
  return random.draw<Step>(4 + random.below(24), [
    [3, () => ({ do: 'switch', of: random.pick(SWITCHES), on: random.often(0.3) })],
    [3, () => ({ do: 'mark', of: random.pick(SETS), id: `x${random.below(5)}` })],
    [3, fate.account],
    [1, fate.expire],
    [1, () => ({ do: 'restart' })],
    [1, () => wait(0, 3, 30, 700, 2500)],
  ]);
}

/** Of one user, or of the guest. */
const newChoices = () => ({
  ...{ publish: true, autoSave: true },
  ...{ hidden: new Set<string>(), blocked: new Set<string>(), starred: new Set<string>() },
});

const idsOf = (rows: readonly { id: string }[] | null) => rows?.map(({ id }) => id) ?? [];

/**
 * Has the same keys as `newChoices`, so that the check can compare key by key. A switch without a
 * stored value reads as on, which is also where a new record starts.
 */
function openSettings({ doors }: App) {
  return doors.openScreen(() => ({
    publish: doors.useValue(doors.autoPublishChoice) !== 0,
    autoSave: doors.useValue(doors.noteAutoSave)?.enabled ?? true,
    hidden: idsOf(doors.useValue(doors.hiddenItems)),
    blocked: idsOf(doors.useValue(doors.blockedCreators)),
    starred: doors.useValue(doors.workFavorites) ?? [],
  }));
}

export const choices: Model<Step, keyof typeof CHOICE_RULES> = {
  rules: CHOICE_RULES,
  plan,
  async live(world, steps, complain) {
    const { clock } = world;
    const made = new Map<string | null, ReturnType<typeof newChoices>>();
    // The record is stored on first asking, so that changes made to it are still there the next
    // time. Null stands for the guest.
    const of = (user: string | null) => {
      const mine = made.get(user) ?? newChoices();
      made.set(user, mine);
      return mine;
    };
    const place = createPlace({
      device: createDevice(world, 'phone'),
      requests: {},
      show: openSettings,
      onSignIn(name) {
        // What a guest has switched off or marked goes along.
        const [mine, guest] = [of(name), of(null)];
        // Off wins from either side: a user with the switch on who was a guest with it off ends
        // with off. A guest's "on" doesn't switch anything back on.
        for (const each of SWITCHES) mine[each] &&= guest[each];
        for (const each of SETS) for (const id of guest[each]) mine[each].add(id);
        // What went along belongs to the user now. The next guest starts with a new record,
        // everything on and nothing marked.
        made.delete(null);
      },
    });

    async function take(step: Step) {
      const mine = of(place.user());
      const { doors } = place.app;
      if (step.do === 'restart') {
        // The record isn't touched here, so the new run has to show what the old one left.
        place.app.end();
        return place.open();
      }
      if (step.do === 'switch') {
        mine[step.of] = step.on;
        void (step.of === 'publish' ? doors.writeAutoPublish : doors.saveNoteAutoSavePref)(step.on);
        return clock.pass(100);
      }
      // Fates don't change the record here. If one leads to a sign-in, `onSignIn` merges the
      // guest's choices.
      if (step.do !== 'mark') return place.meet(step);
      const { id } = step;
      // `delete` tells whether the id was there, so a mark works as a toggle: x2 is added the
      // first time and removed the second.
      const isNew = !mine[step.of].delete(id);
      if (isNew) mine[step.of].add(id);
      // Stars have one door for both directions. The other two sets have a pair, and `isNew` picks
      // the one that matches the record.
      if (step.of === 'starred') void doors.toggleWorkFavorite(id);
      else if (step.of === 'hidden')
        void (isNew ? doors.hideDiscoverItem : doors.restoreDiscoverItem)(id);
      else void (isNew ? doors.blockCreator(id, id) : doors.unblockCreator(id));
      return clock.pass(100);
    }

    async function check() {
      await clock.pass(1000);
      // Read after the second has passed, so that the user, the record and the screen are of the
      // same moment.
      const user = place.user();
      const mine = of(user);
      for (const each of SWITCHES) {
        if (place.screen.now[each] !== mine[each])
          complain('a switch has moved', `${each} of ${user}`);
      }
      for (const each of SETS) {
        // Sorted and joined, as the order of marks doesn't count: x3 and x1 become "x1,x3" on both
        // sides.
        const [shown, wanted] = [place.screen.now[each], mine[each]].map((ids) =>
          [...ids].sort().join(),
        );
        if (shown !== wanted) {
          complain('not marked as it was left', `${each} of ${user}: ${shown} for ${wanted}`);
        }
      }
    }

    await place.open();
    // Checking after each step, not just at the end, ties a complaint to the step that brought it
    // about.
    await through([place], steps, async (step) => {
      await take(step);
      await check();
    });
  },
};
