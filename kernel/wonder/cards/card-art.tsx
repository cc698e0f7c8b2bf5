/*
 * Fills a tinted square with a cover image or, without one, an icon in the same colour family.
 */
import { StyleSheet, View } from 'react-native';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';

interface CardArtProps {
  cover?: string;
  icon: AppIconName;
  mark: string;
  size: number;
}

/** The cover, or in the same square the icon. */
export function CardArt({ cover, icon, mark, size }: CardArtProps) {
  const ink = tagInk(mark, useIsDark());
  // Fill and border are the same mark at two strengths, so one colour sets the whole square.
  const box = {
    width: size,
    height: size,
    backgroundColor: colorAlpha(mark, 0.16),
    borderColor: colorAlpha(mark, 0.32),
  };
  // Scales with the square: a size of 44 gives 18, and 36 gives 15. It also serves as the fallback
  // of the image.
  const glyph = <AppIcon name={icon} size={Math.round(size * 0.42)} color={ink} />;
  // A cover of nothing but spaces counts as missing.
  return (
    <View style={[styles.box, box]}>
      {cover?.trim() ? (
        <AppImage fill uri={cover} backgroundColor="transparent" fallback={glyph} />
      ) : (
        glyph
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
});
