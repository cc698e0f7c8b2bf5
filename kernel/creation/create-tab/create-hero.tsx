/*
 * Draws the card at the top of the Create tab, coloured and labelled by the current category, with
 * a badge for the credits. CreateHero turns the category into a task type, and CreditsBadge uses
 * that to work out how many runs the balance allows. Pressing the badge opens the fuel sheet for
 * the same task type. A balance that is not known is shown as a dash and never as 0.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CreateCategoryEntry } from '@/kernel/creation/categories';
import { taskTypeFromCategory } from '@/kernel/creation/task-type';
import { useSession } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useIsDark, useLargeText } from '@/kernel/ui/theme/theme-bridge';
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
  const { create, hero } = useTexts(CREATION_TEXTS);
  const { accent, label } = category;
  // Used for the small words, while the edge, the dot and the icon keep the plain accent. It
  // depends on the theme, since the same accent has to be readable on light and dark.
  const ink = tagInk(accent, useIsDark());
  // With large text the row may wrap. The words then claim 70% of the width, which leaves too
  // little beside the icon and pushes the badge onto a line of its own.
  const isLarge = useLargeText();
  // The badge is a separate component inside the gate, so its wallet and pricing hooks are not
  // part of the card itself.
  return (
    <AppCard style={[styles.card, isLarge && styles.wrapping]}>
      <View style={[styles.edge, { backgroundColor: accent }]} />
      <IconDisc square icon="wand" tint={accent} />
      <View style={[styles.texts, isLarge && styles.whole]}>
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
          {jobCount > 0 ? `${hero.works} · ${jobCount}` : create.subtitle}
        </AppText>
      </View>
      <ModuleGate id="create.fuel">
        <CreditsBadge taskType={taskTypeFromCategory(category.id)} />
      </ModuleGate>
    </AppCard>
  );
}

/** What the shared texts may call the credits, whose name the server can change. */
const CREDIT_WORDS = /算力|ZELK|compute|credits/gi;

/** What the balance is enough for. The visible words are short, so a screen reader gets a full sentence. */
function CreditsBadge({ taskType }: { taskType: string }) {
  const { create } = useTexts(CREATION_TEXTS);
  const { signInToCreate, left, more } = useTexts(CREATION_TEXTS).fuel;
  // Anything but a signed-in session counts as a guest, who is offered the sign-in instead of
  // figures.
  const isGuest = useSession().kind !== 'signed-in';
  const { getCreditUnitName, getRemainingUses } = useTaskPricing();
  const unit = getCreditUnitName(useLocale());
  const { computeBalance, formattedBalance } = useWalletBalance();
  // Kept here and not in the card, so opening the sheet does not draw the card again.
  const [isOpen, setOpen] = useState(false);

  const balance = { count: formattedBalance ?? '—' };
  // Null means that the balance is not known yet. A balance of 0 is a real value and still goes
  // through the pricing.
  const known = computeBalance === null ? null : getRemainingUses(computeBalance, taskType);
  const runs = { count: known === null ? '—' : groupCount(known) };
  // Only a balance of exactly 1 takes the singular text. The unit is put in after the number: "12
  // credits left" with a unit called "Stars" would read "12 Stars left". It is passed as a
  // function because a plain replacement text would treat signs such as "$&" in the name as
  // patterns.
  const remain = interpolate(
    computeBalance === 1 ? create.fuelRemainOne : create.fuelRemain,
    balance,
  ).replace(CREDIT_WORDS, () => unit);
  // The full sentence for the label. The visible text uses the shorter `more` with the same count,
  // so the two agree.
  const reading = isGuest ? signInToCreate : interpolate(create.fuelTimes, runs);
  // The sheet stands beside the button and not within it, so that presses in the sheet are not
  // presses of the badge. Guests can open it as well.
  return (
    <>
      <Touchable
        label={`${remain} · ${reading}`}
        worded
        onPress={() => setOpen(true)}
        style={[styles.credits, isGuest && styles.offer]}
      >
        {!isGuest && (
          <View style={styles.figure}>
            <AppIcon name="bolt" size={10} />
            <AppText size="caption" numberOfLines={1} selectable={false} style={styles.bold}>
              {interpolate(left, balance)}
            </AppText>
          </View>
        )}
        <View style={styles.figure}>
          <AppText
            size="caption"
            tone="accent"
            numberOfLines={isGuest ? 3 : 1}
            selectable={false}
            style={styles.runs}
          >
            {isGuest ? signInToCreate : interpolate(more, runs)}
          </AppText>
          <AppIcon name="chevronRight" weight="line" size={9} />
        </View>
      </Touchable>
      <CreateFuelSheet visible={isOpen} activeTaskType={taskType} onClose={() => setOpen(false)} />
    </>
  );
}

/**
 * The edge is placed absolutely and takes no room in the row, and the card's hidden overflow cuts
 * it to the card's shape. The words may shrink to nothing (`minWidth: 0`) while the credits keep
 * their width, so long titles are cut before figures are. A guest's offer is held to 92 and may
 * run over three lines instead.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.md,
    paddingTop: space.md,
    paddingBottom: space.sm,
    overflow: 'hidden',
  },
  // The credits go below the words.
  wrapping: { flexWrap: 'wrap' },
  whole: { flexBasis: '70%' },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 3 },
  texts: { flex: 1, minWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { flexShrink: 1, fontSize: 10, fontWeight: '700' },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: 6,
    borderRadius: radius.pill,
  },
  dot: { width: 5, height: 5, borderRadius: 3 },
  bold: { fontWeight: '700' },
  credits: { flexShrink: 0, alignItems: 'flex-end', gap: 2 },
  offer: { maxWidth: 92 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  runs: { flexShrink: 1, textAlign: 'right' },
});
