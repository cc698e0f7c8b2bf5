/*
 * Draws the yearly and the monthly option side by side and reports a press through onSelect. It
 * holds no choice of its own: the period comes in from the caller, and an option looks chosen once
 * that value has changed. The chosen option wears the tier's colours, so the switch changes with
 * the tier, while the saving stays rose for all of them.
 */
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { rose } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { type PaidTier, tierPaint } from './tier-looks';

/**
 * Taken from the plan's own type, so the switch and the catalog can't disagree on the names of the
 * periods.
 */
type Period = MembershipPlan['period'];

interface PeriodSwitchProps {
  period: Period;
  /** Whose colours it takes. */
  tier: PaidTier;
  /** What the year saves. */
  discount: string;
  /**
   * Holds both options, the chosen one too.
   */
  disabled: boolean;
  onSelect: (period: Period) => void;
}

export function PeriodSwitch({ period, tier, discount, disabled, onSelect }: PeriodSwitchProps) {
  const { planCard } = useTexts(CHECKOUT_TEXTS);
  const { border, textMuted } = useColors();
  const isDark = useIsDark();
  // Of the paint, color edges the chosen option, ground fills it and ink is for its words.
  const paint = tierPaint(tier, isDark);
  // The year stands first and is the one that carries a saving. A screen reader hears the saving
  // after the label, parted by a comma; the month has none and is read by its label alone.
  const options: { id: Period; label: string; discount?: string }[] = [
    { id: 'yearly', label: planCard.yearlyPlan, discount },
    { id: 'monthly', label: planCard.monthlyPlan },
  ];
  return (
    <View style={styles.row}>
      {options.map(({ id, label, discount: saving }) => {
        // A press on the option that is already chosen is not filtered out here, so onSelect has
        // to bear being called with the current period.
        const isActive = id === period;
        return (
          <Touchable
            key={id}
            label={saving ? `${label}, ${saving}` : label}
            worded
            selected={isActive}
            disabled={disabled}
            onPress={() => onSelect(id)}
            repeats
            style={[
              styles.option,
              { borderColor: border },
              isActive && { borderColor: paint.color, backgroundColor: paint.ground },
            ]}
          >
            <AppText
              selectable={false}
              size="caption"
              style={[styles.label, { color: isActive ? paint.ink : textMuted }]}
            >
              {label}
            </AppText>
            {saving && (
              <AppText
                selectable={false}
                numberOfLines={1}
                maxFontSizeMultiplier={1.3}
                style={[styles.discount, { color: tagInk(rose, isDark) }]}
              >
                {saving}
              </AppText>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Both options take an equal share of the width. In a narrow one the saving wraps below the label,
 * and columnGap parts them only while they share a line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  option: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    paddingHorizontal: space.xs,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  label: { fontWeight: '700', textAlign: 'center' },
  discount: {
    paddingHorizontal: 6,
    borderRadius: radius.pill,
    overflow: 'hidden',
    backgroundColor: colorAlpha(rose, 0.12),
    fontSize: 11,
    fontWeight: '700',
  },
});
