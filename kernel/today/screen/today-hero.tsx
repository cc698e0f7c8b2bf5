/*
 * Draws the head of the day: title and date on one side, the check-in and brief buttons on the
 * other, and a line of explanation for guests. Whether today's check-in is done comes from the
 * parent, while session, locale and modules are read here. The brief button hands its press to the
 * parent, but the check-in button opens its sheet itself, after asking for a sign-in where one is
 * needed.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/kernel/hooks';
import { formatTodayLabel } from '@/kernel/i18n/day-label';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useRequireAuth } from '@/kernel/sign-in/use-require-auth';
import { openCheckin } from '@/kernel/surfaces/chrome/chrome-open';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { mint } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';

interface TodayHeroProps {
  checkedToday: boolean;
  onBrief: () => void;
}

/** Which day it is, and what it brings. */
export function TodayHero({ checkedToday, onBrief }: TodayHeroProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const isGuest = useSession().kind === 'guest';
  // The date follows the shared day stamp; no clock is read here.
  const day = dateOfDayStamp(useDayStamp());
  // The hooks called within this markup run on each render, since no condition stands before them.
  // Putting one behind isGuest, for example, would change the order of hooks when the session
  // changes.
  return (
    <View style={styles.hero}>
      <View style={styles.line}>
        <View style={styles.words}>
          <Heading>
            <AppText size="heading" style={styles.title}>
              {today.title}
            </AppText>
          </Heading>
          <AppText size="caption" tone="muted">
            {formatTodayLabel(day, useLocale())}
          </AppText>
        </View>
        <View style={styles.actions}>
          <CheckinButton checkedToday={checkedToday} />
          {useModuleOn('today.brief') && (
            <PillButton icon="news" label={today.brief} style={styles.button} onPress={onBrief} />
          )}
        </View>
      </View>
      {isGuest && (
        <AppText size="caption" tone="muted">
          {today.subtitle}
        </AppText>
      )}
    </View>
  );
}

function CheckinButton({ checkedToday }: { checkedToday: boolean }) {
  const { shell } = useTexts();
  const { checkin } = useTexts(CHECKIN_STORE_TEXTS);
  const { accentSoft } = useColors();
  const isGuest = useSession().kind === 'guest';
  const requireAuth = useRequireAuth();
  const label = checkin.checkinCredits;
  // Being done comes before being a guest. For a signed-in user who has yet to check in this is
  // false, and the filter below drops it, leaving "Daily check-in: +10 credits" without a trailing
  // comma.
  const state = checkedToday ? checkin.checkedToday : isGuest && checkin.signInToCheckin;

  function open(): void {
    const message = checkin.signInToCheckin;
    // True means that the sheet can open at once. Otherwise openCheckin has been handed over as
    // onResume, so it must not be called here as well.
    if (requireAuth({ intentKey: 'checkin', onResume: openCheckin, message })) openCheckin();
  }

  return (
    <PillButton
      icon={checkedToday ? 'check' : 'bolt'}
      // In many languages the words for the state are too long to stand beside the day.
      label={label}
      reading={[`${shell.checkin}: ${label}`, state].filter(Boolean).join(', ')}
      color={checkedToday ? mint : accentSoft}
      solid={!checkedToday}
      style={styles.button}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({
  hero: { gap: space.xs },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
  },
  // Wide enough for the longest word, which must not break.
  words: { flexGrow: 1, maxWidth: '60%', gap: 2 },
  title: { fontWeight: '800' },
  // One below the other where their words are long.
  actions: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: space.sm,
  },
  button: { minHeight: 34, paddingHorizontal: space.md },
});
