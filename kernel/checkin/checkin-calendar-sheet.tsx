/*
 * Puts the check-in sheet together: the figures, the month on display, the action of the day and
 * the rules. Figures, calendar and action are fed from one useCheckinState, so they agree with
 * each other. The month on display is the only state held here. Stepping it changes the calendar
 * and the count of days, and leaves the streak, the rewards and the action alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { CheckinAction } from './calendar/checkin-action';
import { CheckinFigures } from './calendar/checkin-figures';
import { MonthCard } from './calendar/month-card';
import { checkinStore } from './checkin-store';
import { monthPrefix } from './date-keys';
import { useCheckinState } from './use-checkin-state';

/** The body of the check-in sheet. */
export function CheckinCalendarSheet() {
  const { record, checkedToday, streak, totalRewards } = useCheckinState();
  // Null means that the store holds no record to show. Without this check the figures would give
  // zeros instead of dashes.
  const isKnown = useValue(checkinStore).value !== null;
  const [shown, setShown] = useState(() => new Date());
  // The month counts from 1. The step takes that off again for Date, which carries over the year:
  // back from January 2026 is new Date(2026, -1, 1), December 2025. Going to day 1 keeps a 31st
  // from spilling into the month after.
  const [year, month] = [shown.getFullYear(), shown.getMonth() + 1];
  const prefix = monthPrefix(year, month);
  return (
    <View style={styles.sheet}>
      <CheckinFigures
        isKnown={isKnown}
        streak={streak}
        daysInMonth={record.checkedDates.filter((date) => date.startsWith(prefix)).length}
        totalRewards={totalRewards}
      />
      <MonthCard
        year={year}
        month={month}
        checkedDates={record.checkedDates}
        onStep={(months) => setShown(new Date(year, month - 1 + months, 1))}
      />
      <CheckinAction checkedToday={checkedToday} />
      <Rules />
    </View>
  );
}

function Rules() {
  // The rule texts serve as React keys as well, so the three have to differ in each language.
  const { rulesTitle, ruleDaily, ruleReset, ruleStreak } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  return (
    <AppCard style={styles.rules}>
      <Heading>
        <AppText style={styles.title}>{rulesTitle}</AppText>
      </Heading>
      {[ruleDaily, ruleReset, ruleStreak].map((rule, index) => (
        <AppText key={rule} size="caption" tone="muted">
          {`${index + 1}. ${rule}`}
        </AppText>
      ))}
    </AppCard>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: space.md },
  rules: { gap: space.xs },
  title: { fontWeight: '700' },
});
