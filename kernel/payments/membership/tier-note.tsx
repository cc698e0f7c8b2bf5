/*
 * Shows nothing once the tier is known, a plain muted line while it is missing but still being
 * waited for, and a pressable line that runs `recheck` when the reading did not get through.
 */
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import type { RecheckState } from '@/kernel/wallet/use-recheck';

/** Says that the user's tier is not known yet, and has it read again. */
export function MembershipTierNote({ missing, unreached, recheck }: RecheckState) {
  const { tierPending, tierUnreached } = useTexts(BENEFITS_TEXTS);
  const { tierRetry } = useTexts(MEMBERSHIP_TEXTS);
  // This test comes first, so `unreached` has no effect unless the tier is missing too.
  if (!missing) return null;
  if (!unreached) {
    return (
      <AppText size="caption" tone="muted">
        {tierPending}
      </AppText>
    );
  }
  return (
    <Touchable label={`${tierUnreached}, ${tierRetry}`} onPress={recheck}>
      <AppText size="caption" tone="accent" selectable={false}>
        {`${tierUnreached} · ${tierRetry}`}
      </AppText>
    </Touchable>
  );
}
