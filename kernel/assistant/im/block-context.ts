import type { ComponentType } from 'react';
import type { ImBlock } from './im-payload';

/** How a block answers. Whoever shows the message knows whether it can. */
export interface BlockContext {
  /** Sends the text of what was picked. */
  onSelectOption?: (text: string) => void;
  /** A reply is on its way: nothing can be picked. */
  busy?: boolean;
}

/** Draws nothing for a block that is not its own. */
export type BlockView = ComponentType<{ block: ImBlock; ctx?: BlockContext }>;

/** What sends an answer now, if anything does. */
export function answerOf({ onSelectOption, busy }: BlockContext = {}) {
  return busy ? undefined : onSelectOption;
}
