import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { nextStep, type Order } from './order-life';

const FIRST_PAUSE_MS = 4000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * Has the orders of a book looked after: `follow` at the start, and whenever the user, the account or the line comes back;
 * `look` at once. As long as something is still to be learned of any, they are looked after again, with ever longer pauses.
 */
export function createOrderRounds<T extends Order>(
  book: { rows(): Promise<readonly T[]> },
  lookAfter: (orders: readonly T[]) => Promise<void>,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = FIRST_PAUSE_MS;
  const unsettled = async () => (await book.rows()).filter((order) => nextStep(order) !== 'rest');

  const round = createSingleFlight(async () => {
    const orders = await unsettled();
    if (orders.length > 0) await lookAfter(orders);
    const { length } = await unsettled();
    clearTimeout(timer);
    if (length > 0) timer = setTimeout(lookAgain, pause);
  });

  function lookAgain(): void {
    pause = Math.min(1.5 * pause, LONGEST_PAUSE_MS);
    void round();
  }

  /** `afresh`: with what the server says from now on, should a round be under way. */
  function look(afresh?: boolean): Promise<void> {
    pause = FIRST_PAUSE_MS;
    return round(afresh);
  }

  const follow = createOnce(() => {
    const lookAfresh = () => void look();
    subscribeAccountChange(lookAfresh);
    subscribeForegroundReturn(lookAfresh);
    subscribeOnlineReturn(lookAfresh);
    lookAfresh();
  });
  return { look, follow };
}
