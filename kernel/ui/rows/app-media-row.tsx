import { StyleSheet, View } from 'react-native';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import type { ImageHashes } from '@/kernel/ui/images/image-presets';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { RowTexts } from './row-texts';

interface AppMediaRowProps extends ImageHashes {
  title: string;
  subtitle?: string | null;
  uri?: string | null;
  /** Stands where there is no picture. */
  icon?: AppIconName;
  recyclingKey?: string;
  onPress?: () => void;
}

/**
 * Takes only the named fields: callers may pass on a whole row of a list, whose other fields must not reach the
 * picture.
 */
export function AppMediaRow({
  title,
  subtitle,
  onPress,
  uri,
  icon = 'spark',
  recyclingKey,
  thumbhash,
  blurhash,
}: AppMediaRowProps) {
  const { border, surfaceMuted } = useColors();
  return (
    <CardPress
      label={title}
      onPress={onPress}
      style={[styles.row, { backgroundColor: colorAlpha(surfaceMuted, 0.8), borderColor: border }]}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.thumbnail, { backgroundColor: surfaceMuted, borderColor: border }]}>
        {/* Given its size instead of `fill`, so that a list loads thumbnails and not the full pictures. */}
        <AppImage
          uri={uri}
          recyclingKey={recyclingKey}
          thumbhash={thumbhash}
          blurhash={blurhash}
          width={SIDE}
          height={SIDE}
          radius={0}
          fallbackIcon={icon}
          glyph={15}
        />
      </View>
      <RowTexts title={title} subtitle={subtitle} gap={2} />
    </CardPress>
  );
}

const SIDE = 36;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: radius.md,
    borderWidth: 1,
  },
  thumbnail: {
    flexShrink: 0,
    width: SIDE,
    height: SIDE,
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
});
