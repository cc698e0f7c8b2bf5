/*
 * Draws the box that tells what the chosen plan brings: a heading with the tier's name, a line for
 * each perk, the free apps and a note on the membership. perksOf settles the wording and what is
 * left out; the layout and the colours are settled here. The perks are ticked in the tier's
 * colour, the free apps in a green of their own.
 */
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { perksOf } from './plan-figures';
import { tierPaint } from './tier-looks';

/**
 * Used as it is for the tick; the words take the ink that tagInk derives from it for the dark or
 * light theme.
 */
const FREE_COLOR = '#10B981';

interface PlanPerksProps {
  plan: MembershipPlan;
  isStore: boolean;
  /** Of a membership that the user has. */
  note: string | null;
}

/** What the chosen plan brings. */
export function PlanPerks({ plan, isStore, note }: PlanPerksProps) {
  const { picker } = useTexts(CHECKOUT_TEXTS);
  const { tiers } = useTexts(CHECKOUT_TEXTS).plans;
  const locale = useLocale();
  const isDark = useIsDark();
  const { color, ink } = tierPaint(plan.tier, isDark);
  // The first perk is the bonus line, followed by the tier's own lines from the third on. freeApps
  // is null when the quota is not above zero, and its line is then left out; a quota of 5 dollars
  // is told as 500 credits.
  const { perks, freeApps } = perksOf(plan, { tiers, picker }, isStore, locale);
  // Each perk's text is also its key in the list, so two perks of one plan must not read the same.
  return (
    <View style={[styles.box, { borderColor: colorAlpha(color, 0.5) }]}>
      <Heading>
        <AppText style={[styles.strong, { color: ink }]}>
          {interpolate(picker.perksHeader, { name: plan.tier.toUpperCase() })}
        </AppText>
      </Heading>
      {perks.map((perk) => (
        <PerkLine key={perk} text={perk} color={color} />
      ))}
      {freeApps && <PerkLine text={freeApps} color={FREE_COLOR} ink={tagInk(FREE_COLOR, isDark)} />}
      {note && (
        <AppText size="caption" tone="muted">
          {note}
        </AppText>
      )}
    </View>
  );
}

/**
 * Giving an ink does two things: it colours the words and makes them bold. Without it only the
 * tick is coloured.
 */
function PerkLine({ text, color, ink }: { text: string; color: string; ink?: string }) {
  return (
    <View style={styles.line}>
      <View style={styles.mark}>
        <AppIcon name="check" size={12} color={color} />
      </View>
      <AppText
        size="caption"
        style={[styles.words, ink !== undefined && [styles.strong, { color: ink }]]}
      >
        {text}
      </AppText>
    </View>
  );
}

/**
 * The words fill the rest of the row, so a long perk wraps beside its tick and not beneath it.
 */
const styles = StyleSheet.create({
  box: { gap: space.sm, padding: space.md, borderWidth: 1, borderRadius: radius.md },
  strong: { fontWeight: '700' },
  line: { flexDirection: 'row', gap: space.sm },
  mark: { paddingTop: 2 },
  words: { flex: 1 },
});
