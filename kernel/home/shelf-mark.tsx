/*
 * Draws the square at the start of a shelf row. A usable logo fills it; otherwise a round badge
 * with a monogram or an icon stands in its middle. The same badge is handed to the image as its
 * fallback, and the colours of square and badge come from one visual looked up for the card, the
 * channel and the locale.
 */
import { StyleSheet, View } from 'react-native';
import { isEffectiveAppLogoUri } from '@/kernel/apps/badge/app-logo';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { type DataTypeVisual, resolveDataTypeVisual } from '@/kernel/ui/visuals/data-type-visual';

interface ShelfMarkProps {
  /**
   * Without a card the visual rests on the channel and the locale alone.
   */
  card?: ChannelCard;
  channelId: string;
  /** The logo to try. */
  uri?: string;
  /** False keeps the logo from loading. */
  active?: boolean;
}

/** What kind of thing a card is about, or its logo. */
export function ShelfMark({ card, channelId, uri, active = true }: ShelfMarkProps) {
  const locale = useLocale();
  // channel and locale follow the spread, so they win over fields of the same name on the card.
  const visual = resolveDataTypeVisual({ ...card, channel: channelId, locale });
  const { containerBg, containerBorder, icon, tintColor } = visual;
  // A missing or blank address ends up undefined or empty, and both lead to the badge.
  const logo = uri?.trim();
  const badge = <MarkBadge visual={visual} />;
  return (
    <View style={[styles.mark, { backgroundColor: containerBg, borderColor: containerBorder }]}>
      {logo && isEffectiveAppLogoUri(logo) ? (
        <AppImage
          uri={logo}
          fill
          radius={14}
          backgroundColor="transparent"
          priority="low"
          defer
          deferMs={60}
          active={active}
          recyclingKey={logo}
          fallback={badge}
          fallbackIcon={icon}
          fallbackIconColor={tintColor}
        />
      ) : (
        badge
      )}
    </View>
  );
}

/**
 * The monogram goes before the icon, which is drawn when the visual has none.
 */
function MarkBadge({ visual }: { visual: DataTypeVisual }) {
  const { badgeBg, badgeBorder, monogram, icon, tintColor } = visual;
  return (
    <View style={[styles.badge, { backgroundColor: badgeBg, borderColor: badgeBorder }]}>
      {monogram ? (
        <AppText maxFontSizeMultiplier={1.2} style={[styles.monogram, { color: tintColor }]}>
          {monogram}
        </AppText>
      ) : (
        <AppIcon name={icon} size={20} color={tintColor} />
      )}
    </View>
  );
}

/**
 * The corner radius of 14 is repeated on the image, so the two must change together. The badge's
 * 19 is half of its 38, which makes it round.
 */
const styles = StyleSheet.create({
  mark: {
    flexShrink: 0,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
  },
  badge: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 19,
  },
  monogram: { fontSize: 13, fontWeight: '800', letterSpacing: 0.5 },
});
