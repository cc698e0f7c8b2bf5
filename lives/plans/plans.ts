/*
 * Writes numbered goals into the field of the home engine, sends and stops them while requests
 * fail and the app ends, and compares the server's jobs with the plan for each text. The map of
 * goals, keyed by text, is the memory of the run: send notes which jobs were finished already,
 * stop notes the time, and a restart or a change of account marks goals as forgotten. After
 * recovery, what still stands in the field is sent up to four times before the jobs are checked.
 */
import type { Job } from '../server/account.ts';
import { planFor, statusOf } from '../server/works.ts';
import { createDevice } from '../world/device.ts';
import { createFates, type Fate } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { RULES } from './rules.ts';

// One request on the first tab becomes a plan of several works. Each is made once and paid once, however often the
// request is stopped and sent again.

const REQUESTS = {
  start: /^POST \/v1\/creation\/\w+\/jobs$/,
  list: /^GET \/v1\/creation\/jobs$/,
  cancel: /\/cancel$/,
  plan: /orch\/runs$/,
  all: /./,
};

type Step = Fate | { do: 'write'; id: number } | { do: 'send' | 'stop' };

function plan(random: Random): Step[] {
  const { wait, ...fate } = createFates(random, ['start', 'start', ...Object.keys(REQUESTS)], []);
  const waits = () => wait(0, 200, 1500, 5000, 20_000, 90_000, 900_000);
  let goals = 0;
  const write = (): Step => {
    goals += 1;
    return { do: 'write', id: goals };
  };
  const steps = random.draw<Step>(3 + random.below(12), [
    [35, () => [{ do: 'send' }, waits()]],
    [13, () => ({ do: 'stop' })],
    [24, fate.trouble],
    [8, write],
    [4, fate.end],
    [6, fate.line],
    [4, fate.away],
    [3, fate.expire],
    [3, () => ({ do: 'account', name: random.pick(['ana', null]) })],
    [8, waits],
  ]);
  // This write is called after the draw, so the opening goal has the highest number: with two
  // writes drawn it gets 3. Only that the numbers differ matters, since goals are told apart by
  // their text.
  return [write(), ...steps];
}

interface Goal {
  isStopped: boolean;
  stoppedAt: number;
  /** Made before it was sent again: it may ask for them anew. */
  finished: Job[];
  /** The app has ended, and the field forgets its text with it. */
  isForgotten: boolean;
}

export const plans: Model<Step, keyof typeof RULES> = {
  rules: RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, random, server, log } = world;
    server.jobSeconds = random.pick([6, 60, 3600]);
    const goals = new Map<string, Goal>();
    const place = createPlace({
      device: createDevice(world, 'phone'),
      requests: REQUESTS,
      show: ({ doors }) => doors.openScreen(() => doors.useHomeEngine()),
      onStart() {
        for (const goal of goals.values()) goal.isForgotten = true;
      },
    });
    // Held for the whole run, so the checks rely on the server adding jobs to this same array.
    const { jobs } = server.account('ana');
    const textInField = () => place.screen.now.draft.trim();

    function send() {
      const text = textInField();
      if (!text || place.screen.now.busy) return;
      const { isStopped = false, stoppedAt = 0, finished = [] } = goals.get(text) ?? {};
      // What was finished before the server could hear of the stop stays.
      const done = jobs.filter(
        (job) => statusOf(job, server) === 'completed' && (isStopped || job.at <= stoppedAt),
      );
      // Noted before the app sends, so that no job of the new sending can count as finished
      // earlier. The stop is cleared but stoppedAt stays, and a job that gets into finished twice
      // does no harm, as the list is only asked with includes.
      goals.set(text, {
        isStopped: false,
        stoppedAt,
        finished: [...finished, ...done],
        isForgotten: false,
      });
      log(`  sends “${text}”`);
      place.screen.now.send();
    }

    async function take(step: Step): Promise<void> {
      switch (step.do) {
        case 'write':
          if (!textInField() && !place.screen.now.busy) {
            place.screen.now.setDraft(`Write a song about number ${step.id}`);
          }
          return clock.pass(10);
        case 'send':
          send();
          return clock.pass(5);
        case 'stop': {
          if (!place.screen.now.busy) return;
          place.screen.now.stop();
          // The goal is found by the text in the field after the stop; if none matches, no stop is
          // noted.
          const goal = goals.get(textInField());
          if (goal) Object.assign(goal, { isStopped: true, stoppedAt: clock.now() });
          return;
        }
        default:
          // Whoever signs out leaves the text behind.
          if (step.do === 'account') for (const goal of goals.values()) goal.isForgotten = true;
          return place.meet(step);
      }
    }

    await place.open();
    await place.become('ana');
    await through([place], steps, take);

    await recover(place);
    // An account step may have left nobody signed in, and the jobs checked below are those of ana.
    await place.become('ana');
    await clock.pass(200_000);
    await place.leave(40_000);
    await place.become('ana');
    await clock.pass(40_000);
    if (place.screen.now.busy) complain('busy for ever', textInField());
    // Ends early once a sending has emptied the field.
    for (let sends = 0; sends < 4 && textInField(); sends += 1) {
      // The sign-in may prove to have expired.
      await place.become('ana');
      send();
      await clock.pass(200_000);
    }
    if (textInField()) complain('can’t be had', textInField());
    for (const [text, { finished, isStopped, isForgotten }] of goals) {
      for (const { kind, prompt } of planFor(text)) {
        const made = jobs.filter(
          (job) => job.kind === kind && job.prompt.startsWith(prompt) && !job.cancelledAt,
        );
        // If one job was finished before a stop and the request was sent again, two are made but
        // only the second is left here, which is fine. Two left over mean that one work was paid
        // for twice.
        const paid = made.filter((job) => !finished.includes(job)).map(({ id }) => id);
        if (paid.length > 1) complain('paid twice', `${prompt}: ${paid}`);
        // A stop or a lost text excuses a missing work, until send clears both marks for that
        // goal.
        if (made.length === 0 && !isStopped && !isForgotten) {
          complain('not made, and the goal is gone', prompt);
        }
      }
    }
  },
};
