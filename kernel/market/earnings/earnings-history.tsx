/*
 * Renders one earning as a row: an icon for its kind, the app's name with the time below, and the
 * credits at the end. The kind decides icon, tint and fallback name together, while the amount is
 * green for both kinds. The row reads texts, locale and theme itself and needs nothing but the
 * record.
 */
import { StyleSheet, View } from 'react-native';
import type { CreatorEarningRecord } from '@/kernel/bff/credits/creator-earnings';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';

/** What one app has brought in at one time. */
export function EarningRow({ record }: { record: CreatorEarningRecord }) {
  const texts = useTexts(CREATOR_EARNINGS_TEXTS);
  // Gives a function that turns a time into text in the user's locale.
  const stampOf = useDayStamps(useLocale());
  const colors = useColors();
  const isDark = useIsDark();
  const stack = useStacking();
  // Every kind but this one is shown as an annual subscription, so a new kind would need a case of
  // its own here.
  const isAiCall = record.kind === 'ai_call_share';
  const tint = isAiCall ? tagInk(VIOLET, isDark) : accentInk(colors, isDark);
  // Stands in for the name when the record has an empty one, so the row is never without a title.
  const kind = isAiCall ? texts.recordAiInference : texts.recordAnnualSubscription;
  // When the stamp comes back empty, the line for the time is left out rather than rendered blank.
  const time = stampOf(record.createdAt, '');
  return (
    <View style={[styles.row, stack.row]}>
      <IconDisc icon={isAiCall ? 'spark' : 'star'} tint={tint} side={32} />
      <View style={[styles.texts, stack.words]}>
        <AppText numberOfLines={1} style={styles.name}>
          {record.appName || kind}
        </AppText>
        {time !== '' && (
          <AppText size="caption" tone="muted">
            {time}
          </AppText>
        )}
      </View>
      <AppText style={[styles.name, { color: tagInk(GREEN, isDark) }]}>
        {/* Kept together: in Arabic the sign would stand behind the figure. */}
        {`\u2066+${groupCount(record.amount)}\u2069 ${texts.pts}`}
      </AppText>
    </View>
  );
}

/**
 * Declared below the component, which works because it is read only when a row renders, after the
 * module has been evaluated.
 */
const VIOLET = '#8B5CF6';
/**
 * Passed through tagInk with the theme, like the violet, instead of being used as it is.
 */
const GREEN = '#10B981';

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontWeight: '700' },
});
