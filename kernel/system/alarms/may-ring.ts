import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { textsNow } from '@/kernel/i18n/texts';
import { exactAlarmPermission } from '@/kernel/platform/local-notices';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { ensurePermissions } from '@/kernel/system/permissions';
import { askUser } from '@/kernel/ui/modals/ask-user';

const ASKED_KEY = 'orvanta.alarms.asked_exact';

/** Whether the phone shows notices. Alarms that are set at the same moment share its questions. */
export const mayRing = createSingleFlight(async (): Promise<boolean> => {
  if (!(await ensurePermissions(['notifications']))) return false;
  await offerExactAlarms();
  return true;
});

/** Android holds reminders back until its user allows exact ones in its settings. Asked once on each device. */
async function offerExactAlarms(): Promise<void> {
  try {
    const permission = exactAlarmPermission();
    const state = await permission?.read();
    if (!state || state.granted || !state.canAskAgain || (await getKv(ASKED_KEY))) return;
    await setKv(ASKED_KEY, 'true');
    const { onTime, onTimeWhy, allow, deny } = textsNow(RUN_SCREEN_TEXTS).consent;
    const isWanted = await askUser({
      title: onTime,
      body: onTimeWhy,
      answers: [
        { label: allow, value: true, look: 'primary' },
        { label: deny, value: false },
      ],
      isUncalled: true,
    });
    if (isWanted) await permission?.ask();
  } catch {
    // A late reminder is better than none.
  }
}
