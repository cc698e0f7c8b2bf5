import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';

const FIRST_PAUSE_MS = 4000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * Has orders looked after: `follow` at the start, and whenever the user, the account or the line comes back; `look` at
 * once. As long as `lookAfter` says that something is still to be learned, it is asked again, with ever longer pauses.
 */
export function createOrderRounds(lookAfter: () => Promise<boolean>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = FIRST_PAUSE_MS;

  const round = createSingleFlight(async () => {
    clearTimeout(timer);
    const isUnsettled = await lookAfter();
    clearTimeout(timer);
    if (isUnsettled) timer = setTimeout(lookAgain, pause);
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
