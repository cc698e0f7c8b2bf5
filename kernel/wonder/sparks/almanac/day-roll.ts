import { createCell } from '@/kernel/signals/cell';
import { rollDynamicSparkBatch } from '@/kernel/wonder/sparks/pools/roll';

export const WONDER_DOME = 'wonder-dome';

type Roller = () => unknown;

/** How often the day was shuffled since the start. */
export const wonderDayOffset = createCell(0);

/** Shows the next lead idea. Set by the view that shows one. */
let leadRoller: Roller | null = null;

/** Registers that function. The returned function removes it, unless a later view has registered its own. */
export function offerLeadRoller(roller: Roller): () => void {
  leadRoller = roller;
  return () => {
    if (leadRoller === roller) leadRoller = null;
  };
}

/** Other ideas for today. */
export function rollWonderDay(): void {
  wonderDayOffset.set(wonderDayOffset.get() + 1);
  if (leadRoller) leadRoller();
  else void rollDynamicSparkBatch(3, { scenario: WONDER_DOME });
}
