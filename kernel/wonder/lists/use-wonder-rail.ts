import { createKeptLane } from '@/kernel/nav/kept-lane';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import { asOneOf } from '@/kernel/net/values';

type Stop = 'all' | 'mine';

const keepStop = (text: string) => asOneOf<Stop>(text, ['all', 'mine']);

const LANES = {
  board: createKeptLane('orvanta.wonder.rail.board', keepStop),
  buzz: createKeptLane('orvanta.wonder.rail.buzz', keepStop),
};

/** Whether a list shows only what the user has marked. The next visit begins with that. */
export function useWonderRail(surface: keyof typeof LANES, account: string) {
  const stop = useKeptChoice<Stop>({ lane: LANES[surface], usual: 'all', account });
  return {
    only: stop.value === 'mine',
    move: (only: boolean) => stop.choose(only ? 'mine' : 'all'),
  };
}
