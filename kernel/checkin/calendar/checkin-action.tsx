/*
 * Shows one of three things for the day's check-in: a sign-in button for a guest, a notice once
 * the day is checked, or the check-in button itself. Both buttons use the same press from
 * useCheckinPress, which takes a guest through sign-in first. Whether today is checked comes from
 * the caller, while busy comes from the hook.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/kernel/hooks';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { useTexts } from '@/kernel/i18n/use-texts';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { mint } from '@/kernel/ui/theme/palette';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useCheckinPress } from './use-checkin-press';

/** The button of the day, and what stands in its place once it is done. */
export function CheckinAction({ checkedToday }: { checkedToday: boolean }) {
  const { common } = useTexts();
  const { checkin } = useTexts(CHECKIN_STORE_TEXTS);
  const isGuest = useSession().kind === 'guest';
  // All hooks run before the first return, because React needs them in the same order on each
  // render.
  const { busy, press } = useCheckinPress();
  // Asked before checkedToday, so a guest gets the sign-in button whatever the record says.
  if (isGuest) return <AppButton label={checkin.signInToCheckin} onPress={press} />;
  if (checkedToday) return <Done />;
  // busy follows the shared checkinRuns, so a check-in begun elsewhere shows here as well.
  const label = busy ? common.loading : checkin.checkInNow;
  return <AppButton label={label} busy={busy} onPress={press} />;
}

function Done() {
  const { checkedToday, tomorrowHint } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  // Text and icon take an ink made from mint for the current theme, while the ground is the same
  // mint at 12 percent.
  const ink = tagInk(mint, useIsDark());
  return (
    <LiveRegion>
      <View style={[styles.done, { backgroundColor: colorAlpha(mint, 0.12) }]}>
        <View style={styles.line}>
          <AppIcon name="check" size={14} color={ink} />
          <AppText style={[styles.title, { color: ink }]}>{checkedToday}</AppText>
        </View>
        <AppText size="caption" tone="muted" style={styles.hint}>
          {tomorrowHint}
        </AppText>
      </View>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: 2, padding: space.md, borderRadius: radius.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { fontWeight: '700' },
  hint: { textAlign: 'center' },
});
