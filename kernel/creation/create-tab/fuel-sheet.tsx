/*
 * Draws a sheet with the user's balance on top and one row for each priced task type below it. The
 * sheet reads prices, unit name and balance from the wallet hooks; each row reads them again for
 * its own task and works out how many runs the balance covers. The parent decides when the sheet
 * is visible and which task type is marked. Anyone not signed in also gets a button that opens the
 * sign-in.
 */
import { StyleSheet, View } from 'react-native';
import type { TaskPricingItem } from '@/kernel/bff/credits/task-pricing';
import { useSession } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';

interface CreateFuelSheetProps {
  visible: boolean;
  onClose: () => void;
  /** The task type of the chosen category. Its price is marked. */
  activeTaskType: string;
}

/** What each kind of work costs, and how many the balance pays for. */
export function CreateFuelSheet({ visible, onClose, activeTaskType }: CreateFuelSheetProps) {
  const texts = useTexts(CREATION_TEXTS).fuel;
  const { surfaceMuted } = useColors();
  // The rows keep the order of `items` and use the task type as their key, so a task type may
  // occur there once.
  const { items, getCreditUnitName } = useTaskPricing();
  // Null or undefined shows as a dash further down, which keeps an unknown balance apart from a
  // balance of zero.
  const { formattedBalance } = useWalletBalance();
  const locale = useLocale();
  // Every session kind other than `signed-in` counts as a guest here, not just one particular
  // kind.
  const isGuest = useSession().kind !== 'signed-in';
  // Worked out once and passed to the rows, so the title, the balance and the prices name the same
  // unit.
  const unit = getCreditUnitName(locale);
  const title = interpolate(texts.title, { unit });
  return (
    <AppSheet
      visible={visible}
      // The unit is written small where it stands within a sentence, and may begin the title.
      title={title.charAt(0).toLocaleUpperCase(locale) + title.slice(1)}
      subtitle={texts.subtitle}
      onClose={onClose}
      footer={isGuest && <AppButton label={texts.signInToCreate} onPress={openAuth} />}
    >
      <View style={[styles.balance, { backgroundColor: colorAlpha(surfaceMuted, 0.8) }]}>
        <AppText size="caption" tone="muted">
          {interpolate(texts.currentBalance, { unit })}
        </AppText>
        <AppText size="heading" tone="accent" style={styles.bold}>
          {formattedBalance ?? '—'}
        </AppText>
      </View>
      {items.map((item) => (
        <PriceRow
          key={item.taskType}
          item={item}
          unit={unit}
          isActive={item.taskType === activeTaskType}
        />
      ))}
    </AppSheet>
  );
}

interface PriceRowProps {
  item: TaskPricingItem;
  unit: string;
  isActive: boolean;
}

/**
 * One task type with its price. The count at the end is left out altogether when it can't be
 * known, and the name then takes the whole width.
 */
function PriceRow({ item: { taskType, costPerUse }, unit, isActive }: PriceRowProps) {
  const texts = useTexts(CREATION_TEXTS).fuel;
  const locale = useLocale();
  const { accent, border } = useColors();
  const { getRemainingUses, getTaskDisplayName } = useTaskPricing();
  const { computeBalance } = useWalletBalance();
  // Both looks set a border colour and share the border width of the row style, so marking a row
  // doesn't shift its content.
  const look = isActive
    ? { borderColor: accent, backgroundColor: colorAlpha(accent, 0.12) }
    : { borderColor: border };
  // Null stands for an unknown balance and hides the count. The test is against null and not for a
  // falsy value, so a count of 0 is still shown, in the plural text; exactly 1 has a text of its
  // own.
  const runs = computeBalance === null ? null : getRemainingUses(computeBalance, taskType);
  return (
    <View style={[styles.row, look]}>
      <View style={styles.texts}>
        <AppText style={styles.bold}>{getTaskDisplayName(taskType, locale)}</AppText>
        <AppText size="caption" tone="muted">
          {interpolate(texts.costPerRun, { cost: costPerUse, unit })}
        </AppText>
      </View>
      {runs !== null && (
        <AppText size="caption" tone="accent" style={styles.bold}>
          {runs === 1
            ? texts.runAvailable
            : interpolate(texts.runsAvailable, { count: groupCount(runs) })}
        </AppText>
      )}
    </View>
  );
}

/**
 * In `texts`, `flex: 1` takes the room beside the count, and `minWidth: 0` lets a long task name
 * shrink and wrap instead of pushing the count out.
 */
const styles = StyleSheet.create({
  balance: { gap: space.xs, padding: space.md, borderRadius: radius.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  bold: { fontWeight: '700' },
});
