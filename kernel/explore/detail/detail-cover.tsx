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

interface DetailCoverProps {
  view: DetailView;
  onEnlarge: () => void;
}

export function DetailCover({ view, onEnlarge }: DetailCoverProps) {
  const { enlarge } = useTexts(EXPLORE_TEXTS).row;
  const { piece, form, cover } = view;
  const box = [styles.cover, coverSize(useWindowDimensions().width)];
  if (!cover) return <IconDisc square icon={ICONS[form]} side={56} />;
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
  if (form !== 'picture') return <View style={box}>{picture}</View>;
  return (
    <Touchable label={enlarge} onPress={onEnlarge} style={box}>
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cover: { maxWidth: '100%', alignSelf: 'center', borderRadius: radius.md, overflow: 'hidden' },
});
