import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CreateCategoryEntry } from '@/kernel/creation/categories';
import { taskTypeFromCategory } from '@/kernel/creation/task-type';
import { useSession } from '@/kernel/hooks';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { FUEL_TEXTS } from '@/kernel/i18n/modules/fuel/en';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { CreateFuelSheet } from './fuel-sheet';

interface CreateHeroProps {
  category: CreateCategoryEntry;
  /** How many the account has; none are not worth a number. */
  jobCount: number;
}

/** What the tab is for, what it makes just now, and what the credits allow. */
export function CreateHero({ category, jobCount }: CreateHeroProps) {
  const { create } = useTexts();
  const { accent, label } = category;
  const ink = tagInk(accent, useIsDark());
  return (
    <AppCard style={styles.card}>
      <View style={[styles.edge, { backgroundColor: accent }]} />
      <View style={[styles.mark, { backgroundColor: colorAlpha(accent, 0.14) }]}>
        <AppIcon name="wand" size={18} color={ink} />
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={[styles.small, { color: ink }]}>
            {create.kicker.toUpperCase()}
          </AppText>
          <View style={[styles.chip, { backgroundColor: colorAlpha(accent, 0.14) }]}>
            <View style={[styles.dot, { backgroundColor: accent }]} />
            <AppText numberOfLines={1} style={[styles.small, { color: ink }]}>
              {label}
            </AppText>
          </View>
        </View>
        <Heading>
          <AppText size="heading" numberOfLines={1} style={styles.bold}>
            {create.title}
          </AppText>
        </Heading>
        <AppText size="caption" tone="muted" numberOfLines={1}>
          {jobCount > 0 ? `${create.subtitle} · ${jobCount}` : create.subtitle}
        </AppText>
      </View>
      <FuelBadge taskType={taskTypeFromCategory(category.id)} />
    </AppCard>
  );
}

/** What the shared texts may call the credits, whose name the server can change. */
const CREDIT_WORDS = /算力|ZELK|compute|credits/gi;

function FuelBadge({ taskType }: { taskType: string }) {
  const { create } = useTexts();
  const { signInToCreate } = useTexts(FUEL_TEXTS);
  const { accent } = useColors();
  const isGuest = useSession().kind !== 'signed-in';
  const { getCreditUnitName, getRemainingUses } = useTaskPricing();
  const unit = getCreditUnitName(useLocale());
  const { computeBalance, formattedBalance } = useWalletBalance();
  const [isOpen, setOpen] = useState(false);

  const known = computeBalance === null ? null : getRemainingUses(computeBalance, taskType);
  const runs = interpolate(create.fuelTimes, { count: known === null ? '—' : groupCount(known) });
  const remain = interpolate(create.fuelRemain, { count: formattedBalance ?? '—' }).replace(
    CREDIT_WORDS,
    () => unit,
  );
  const second = isGuest ? signInToCreate : runs;
  return (
    <>
      <Touchable
        label={`${remain} · ${second}`}
        worded
        onPress={() => setOpen(true)}
        style={[
          styles.fuel,
          { borderColor: colorAlpha(accent, 0.3), backgroundColor: colorAlpha(accent, 0.1) },
        ]}
      >
        <View style={styles.line}>
          <AppIcon name="bolt" size={11} />
          <AppText size="caption" numberOfLines={1} style={[styles.bold, styles.shrinks]}>
            {remain}
          </AppText>
          <AppIcon name="chevronRight" size={9} />
        </View>
        <AppText size="caption" tone="accent" numberOfLines={1}>
          {second}
        </AppText>
      </Touchable>
      <CreateFuelSheet visible={isOpen} activeTaskType={taskType} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.md,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 3 },
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 210, minWidth: 0, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { flexShrink: 1, fontSize: 10, fontWeight: '700' },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderRadius: radius.pill,
  },
  dot: { width: 5, height: 5, borderRadius: 3 },
  bold: { fontWeight: '700' },
  shrinks: { flexShrink: 1 },
  // Beside the words where there is room for both, else below them.
  fuel: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: space.md,
    minHeight: 44,
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
});
