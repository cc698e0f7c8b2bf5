/*
 * Draws one pressable tile: an icon box, a hint in the upper corner, a title and up to two lines
 * of body. resolveDataTypeVisual derives the colours, the icon and perhaps a monogram from the
 * tile's id and words. TileIcon then decides which mark fills the box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { type DataTypeVisual, resolveDataTypeVisual } from '@/kernel/ui/visuals/data-type-visual';

export interface AppTileProps {
  /**
   * More than a list key: it also goes into the choice of the tile's visual, so another id may
   * change its look.
   */
  id: string;
  title: string;
  body: string;
  /** A word or two in the upper corner. */
  hint: string;
  /**
   * Shown only where the visual has no monogram.
   */
  icon?: AppIconName;
  /**
   * Goes before monogram and icon, which then serve as the picture's fallback.
   */
  iconUrl?: string | null;
  onPress?: () => void;
}

export function AppTile({ id, title, body, hint, icon, iconUrl, onPress }: AppTileProps) {
  const look = cardLook(useColors(), useIsDark());
  const locale = useLocale();
  // The hint takes the place of a tag here, so its words can affect the look as well as the
  // corner.
  const visual = resolveDataTypeVisual({ id, title, body, tag: hint, locale });
  return (
    <CardPress
      label={title}
      onPress={onPress}
      style={[styles.tile, look]}
      pressedStyle={styles.pressed}
    >
      <TileIcon visual={visual} icon={icon} iconUrl={iconUrl} />
      <AppText
        size="caption"
        tone="muted"
        numberOfLines={1}
        maxFontSizeMultiplier={1.4}
        style={styles.hint}
      >
        {hint}
      </AppText>
      <AppText size="caption" numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      <AppText size="caption" tone="muted" numberOfLines={2} style={styles.body}>
        {body}
      </AppText>
    </CardPress>
  );
}

interface TileIconProps extends Pick<AppTileProps, 'icon' | 'iconUrl'> {
  visual: DataTypeVisual;
}

function TileIcon({ visual, icon, iconUrl }: TileIconProps) {
  const { monogram, tintColor, containerBg, badgeBorder } = visual;
  // Letters first, then the caller's icon, then the visual's own: "Quick Notes" with the icon
  // "bell" shows QN.
  const mark = monogram ? (
    <Text maxFontSizeMultiplier={1.2} style={[styles.monogram, { color: tintColor }]}>
      {monogram}
    </Text>
  ) : (
    <AppIcon name={icon ?? visual.icon} size={15} color={tintColor} />
  );
  return (
    <View style={[styles.icon, { backgroundColor: containerBg, borderColor: badgeBorder }]}>
      {iconUrl ? (
        <AppImage
          uri={iconUrl}
          width={ICON}
          height={ICON}
          radius={11}
          backgroundColor="transparent"
          fallback={mark}
        />
      ) : (
        mark
      )}
    </View>
  );
}

/**
 * Shared by the box and the picture in it; change one alone and the picture no longer fills the
 * box.
 */
const ICON = 32;

/**
 * The hint is positioned absolutely and takes no room in the column, so the title stands right
 * below the icon. In a tile 160 wide the hint gets at most 96 and ends 11 from the edge, which
 * leaves 53 at the start for padding and icon.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '47%',
    flexGrow: 1,
    minWidth: 0,
    minHeight: 110,
    padding: space.md,
    borderRadius: 18,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.97 }] },
  icon: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
  monogram: { fontSize: 13, fontWeight: '800', letterSpacing: 0.5 },
  hint: {
    position: 'absolute',
    top: 12,
    end: 11,
    // Ends before the icon.
    maxWidth: '60%',
    fontWeight: '700',
  },
  title: { marginTop: 10, fontWeight: '800' },
  body: { marginTop: space.xs, lineHeight: 18 },
});
