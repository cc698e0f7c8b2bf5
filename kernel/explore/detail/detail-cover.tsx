/*
 * Draws the head picture of a piece, trying its sources in a fixed order: the cover the view
 * settled on, then one found later, then an icon for the form. Only the first gets the large box
 * sized from the window width; the other two keep the same small square.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import { radius } from '@/kernel/ui/theme/tokens';
import { coverSize } from './cover-size';
import type { DetailView, PieceForm } from './detail-view';

const ICONS: Record<PieceForm, AppIconName> = {
  app: 'rocket',
  sound: 'music',
  film: 'play',
  picture: 'photo',
};

/** Without a large picture. */
const SIDE = 56;

interface DetailCoverProps {
  view: DetailView;
  /** A picture that was found after the piece had opened. It takes the icon's place, so that nothing moves. */
  lateCover?: string;
  onEnlarge: () => void;
}

export function DetailCover({ view, lateCover, onEnlarge }: DetailCoverProps) {
  const { enlarge } = useTexts(EXPLORE_TEXTS).row;
  const { piece, form, cover } = view;
  const box = [styles.cover, coverSize(useWindowDimensions().width)];
  // The view's own cover wins even if a late one exists, so a large box is not swapped for a small
  // one.
  if (!cover && lateCover) {
    return (
      <View style={styles.small}>
        <AppImage uri={lateCover} width={SIDE} height={SIDE} radius={radius.sm} />
      </View>
    );
  }
  if (!cover) return <IconDisc square icon={ICONS[form]} side={SIDE} />;
  const picture = (
    <AppImage
      uri={cover}
      fill
      priority="high"
      recyclingKey={piece.id}
      fallbackIcon={ICONS[form]}
      glyph={36}
    />
  );
  // For an app, a song or a film the cover only stands for the work, which DetailPrimaryButton
  // opens. Only a piece that is itself a picture can be pressed to enlarge it.
  if (form !== 'picture') return <View style={box}>{picture}</View>;
  return (
    <Touchable label={enlarge} onPress={onEnlarge} style={box}>
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  small: { alignSelf: 'flex-start' },
  cover: { maxWidth: '100%', alignSelf: 'center', borderRadius: radius.md, overflow: 'hidden' },
});
