/*
 * Draws a single tier from texts that are already worded and formatted; it knows nothing of plans,
 * wallets or currencies. Whether the tier is held decides the colours and the badge, but not the
 * button, which depends on the action alone. Each optional part is left out when its text is
 * missing or empty, so the free tier and the plans on sale can share this card.
 */
import { StyleSheet, View } from 'react-native';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface TierAction {
  label: string;
  /** The one that most people take. */
  isMain?: boolean;
  /**
   * Runs on each press as it is; the card neither waits for it nor disables the button.
   */
  press: () => void;
}

interface MembershipTierCardProps {
  title: string;
  price?: string;
  body?: string;
  /**
   * Each text also serves as the React key of its row, so no two in one card may be the same.
   */
  features: readonly string[];
  /** The user has it. */
  active: boolean;
  /** "Save 17%" */
  tag?: string | null;
  /**
   * Drawn in the green of a held tier whether or not this one is held. The benefits sheet also
   * passes the price per month here.
   */
  saving?: string | null;
  note?: string | null;
  /**
   * Without it there is no button. Its reading joins the label with the title, price and saving,
   * because the same label can stand on several cards and would not tell them apart.
   */
  action?: TierAction;
}

/**
 * Only the base colour: it goes through tagInk together with the theme before anything is drawn
 * with it.
 */
const HELD = '#10B981';

/** One tier with what it costs and brings. */
export function MembershipTierCard({
  title,
  price,
  body,
  features,
  active,
  tag,
  saving,
  note,
  action,
}: MembershipTierCardProps) {
  const { current } = useTexts(MEMBERSHIP_TEXTS);
  const colors = useColors();
  const isDark = useIsDark();
  const accent = accentInk(colors, isDark);
  const green = tagInk(HELD, isDark);
  // Colours the price and the ticks: green once the tier is held, the accent colour until then.
  const ink = active ? green : accent;
  // Either a style or false, which React Native skips in a style array. The frame and the faint
  // fill use the accent colour, even though the texts of a held tier are green.
  const isHeld = active && { borderColor: accent, backgroundColor: colorAlpha(accent, 0.08) };
  // Keeps an empty row from adding a gap to the card. Boolean matters here: an empty string would
  // otherwise be the result and land in the card as bare text, which React Native does not accept
  // outside a text element.
  const hasLine = active || Boolean(tag || saving || note);
  return (
    <AppCard style={[styles.card, isHeld]}>
      <View style={styles.head}>
        <Heading style={styles.name}>
          <AppText numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
        </Heading>
        {price ? (
          <AppText size="heading" style={[styles.title, { color: ink }]}>
            {price}
          </AppText>
        ) : null}
      </View>
      {body ? (
        <AppText size="caption" tone="muted">
          {body}
        </AppText>
      ) : null}
      {hasLine && (
        <View style={styles.line}>
          {active && <TierBadge label={current} color={green} />}
          {tag ? <TierBadge label={tag} color={accent} /> : null}
          {saving ? (
            <AppText size="caption" style={{ color: green }}>
              {saving}
            </AppText>
          ) : null}
          {note ? (
            <AppText size="caption" tone="muted">
              {note}
            </AppText>
          ) : null}
        </View>
      )}
      <AppDivider />
      <View style={styles.features}>
        {features.map((feature) => (
          <View key={feature} style={styles.feature}>
            <AppIcon name="check" size={12} color={ink} />
            <AppText size="caption" style={styles.words}>
              {feature}
            </AppText>
          </View>
        ))}
      </View>
      {action && (
        <AppButton
          variant={action.isMain ? 'primary' : 'ghost'}
          label={action.label}
          reading={[action.label, title, price, saving].filter(Boolean).join(', ')}
          feedback="light"
          onPress={action.press}
        />
      )}
    </AppCard>
  );
}

/**
 * The background is the text's own colour at 12 per cent, so one value sets both and they cannot
 * drift apart.
 */
function TierBadge({ label, color }: { label: string; color: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: colorAlpha(color, 0.12) }]}>
      <AppText size="caption" style={[styles.title, { color }]}>
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  name: { flex: 1 },
  words: { flexShrink: 1 },
  title: { fontWeight: '700' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  badge: { paddingHorizontal: space.sm, paddingVertical: 2, borderRadius: radius.pill },
  features: { gap: space.xs, marginBottom: space.xs },
  feature: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
});
