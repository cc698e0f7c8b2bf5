import { INEXACT_MS, type Moment, momentNow, msSinceMoment } from '@/kernel/net/server-clock';

/**
 * Something that the server charges for: one row from the press on, and nothing beside it remembers. This is its life:
 *
 * - A press writes the row, and sends it. Only a press sends.
 * - The answer ends it: `came` names what has been made, `isOver` says that nothing has.
 * - Without a clear answer the account's list is looked at, at once, and again whenever the app has a reason to, until it
 *   shows what has come of the order. A look that comes late enough to see it, and doesn't, ends the order, too.
 * - What was stopped is cancelled as soon as it is known by name, again and again until the server has answered that.
 */
export interface Order {
  /** The server carries it out, and charges for it, once for all requests that bring this key. */
  key: string;
  /** Names the very wish, with all that it was asked for with. */
  wish: string;
  /** When it first went out. */
  sent: Moment;
  /** When it last did, if that was another time. */
  sentAgain?: Moment;
  /** What the server has made of it. */
  came?: string;
  /** When its user was shown that. */
  told?: Moment;
  isStopped?: boolean;
  isOver?: boolean;
}

/** What a look at the account's list has shown. */
export interface Look {
  isFound: boolean;
  /** It came so long after the order that it would show whatever has come of it. */
  isLast: boolean;
}

/**
 * - look: nobody knows yet what has come of it
 * - made, over: that is known now
 * - cancel: it was stopped, and the server is to hear of it
 * - rest: there is nothing to be done
 */
export type Step = 'look' | 'made' | 'over' | 'cancel' | 'rest';

export function nextStep(order: Order, look?: Look): Step {
  if (order.isOver) return 'rest';
  if (order.came) return order.isStopped ? 'cancel' : 'rest';
  if (!look) return 'look';
  if (look.isFound) return 'made';
  return look.isLast ? 'over' : 'look';
}

/** Nobody knows yet what has come of it. */
export function isOpen({ came, isOver }: Order): boolean {
  return !came && !isOver;
}

export function isMade({ came, isStopped, isOver }: Order): boolean {
  return came !== undefined && !isStopped && !isOver;
}

/** Whoever asked for the same at that moment can't have known what has come of it: they mean this one. */
export function isNewTo(asked: Moment, { told }: Order): boolean {
  return !told || msSinceMoment(told) < msSinceMoment(asked);
}

export function msSinceSent({ sent, sentAgain }: Order): number {
  return msSinceMoment(sentAgain ?? sent);
}

/** The app has run since then. A phone that has slept meanwhile counts in another span. */
const begun = momentNow();

export function isOfThisRun(moment: Moment): boolean {
  return msSinceMoment(moment) <= msSinceMoment(begun) + INEXACT_MS;
}
