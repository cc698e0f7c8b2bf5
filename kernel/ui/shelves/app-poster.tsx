/*
 * Draws one pressable poster card: a cover on top, a title and a line of meta below.
 * resolveWorkVisual turns the type and the words into an icon, a colour and a label; posterTag
 * then makes the chip's words from the raw tag and that label. PosterCover receives all of it
 * ready to draw and looks nothing up itself.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import type { ImageHashes } from '@/kernel/ui/images/image-presets';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { resolveWorkVisual } from '@/kernel/ui/visuals/work-visual';
import { PosterCover } from './poster-cover';
import { posterTag } from './poster-tag';

/**
 * The rail adds its gap to this for its snap interval, 128 + 10 = 138 from one poster to the next,
 * so a card of another width would come to rest off the edge.
 */
export const POSTER_WIDTH = 128;

export interface AppPosterProps extends ImageHashes {
  title: string;
  meta?: string | null;
  /**
   * Blank or missing, it gives way to the label of the work's type on the chip.
   */
  tag?: string | null;
  /** What the work is ("image", "app" …); its words tell where this is missing. */
  type?: string;
  /** A short word in the corner of the cover. */
  hot?: string | null;
  /**
   * Trimmed before use, so a blank address counts as no cover and the icon shows.
   */
  cover?: string | null;
  /** Instead of the icon of the work's type. */
  icon?: AppIconName;
  onPress?: () => void;
}

export function AppPoster({
  title,
  meta,
  tag,
  type,
  hot,
  cover,
  icon,
  onPress,
  thumbhash,
  blurhash,
}: AppPosterProps) {
  const look = cardLook(useColors(), useIsDark());
  const locale = useLocale();
  const { common } = useTexts();
  // A given icon replaces only the icon from here; the colour and the label still follow the work.
  const work = resolveWorkVisual({ type, title, tag, meta, locale });
  return (
    <CardPress
      label={title}
      onPress={onPress}
      style={[styles.poster, look]}
      pressedStyle={styles.pressed}
    >
      <PosterCover
        icon={icon ?? work.icon}
        color={work.color}
        tag={posterTag(tag, work.label, common.mine)}
        hot={hot?.trim()}
        cover={cover?.trim()}
        thumbhash={thumbhash}
        blurhash={blurhash}
      />
      <View style={styles.body}>
        <AppText size="caption" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={1}>
          {meta}
        </AppText>
      </View>
    </CardPress>
  );
}

const styles = StyleSheet.create({
  poster: {
    flexShrink: 0,
    width: POSTER_WIDTH,
    // Grows with the system's text size instead of cutting its words off.
    minHeight: 168,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  body: { flexGrow: 1, justifyContent: 'center', gap: space.xs, padding: space.sm },
  title: { fontWeight: '700' },
});
