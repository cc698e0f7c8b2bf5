/*
 * Draws a compact card with art, an optional badge, two short texts and a closing line with a
 * chevron, plus the layout for the grid around such cards. The whole tile is a single button that
 * sends its id to onPress. The closing line is therefore plain text that shows where a tap leads,
 * not a button of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { CardArt } from './card-art';
import type { TileModel } from './card-model';
import { CARD_PRESSED, wonderCardShell } from './card-shell';
import { WonderMarkGlow } from './mark-glow';
import { MarkPill } from './mark-pill';

/** One of two side by side, in a row that wraps. */
export function TileCard({ id, title, body, cta, icon, mark, badge, cover, onPress }: TileModel) {
  const skin = useWonderSkin();
  // Shared by the closing words and their chevron, while the badge takes its ink from the tile's
  // mark.
  const accent = tagInk(skin.accent, skin.isDark);
  // The glow lies behind the content because it comes first, and at the bottom, away from the art
  // and the badge.
  return (
    <Touchable
      label={title}
      worded
      hitSlop={0}
      onPress={() => onPress(id)}
      style={[styles.tile, wonderCardShell(skin, wonderRadius.tile)]}
      pressedStyle={CARD_PRESSED}
    >
      <WonderMarkGlow color={mark} size={132} place="bottom" />
      <View style={styles.head}>
        <CardArt cover={cover} icon={icon} mark={mark} size={36} />
        {badge ? <MarkPill label={badge} color={tagInk(mark, skin.isDark)} /> : null}
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={2} selectable={false} style={[styles.title, { color: skin.text }]}>
          {title}
        </AppText>
        <AppText numberOfLines={2} selectable={false} style={[styles.body, { color: skin.muted }]}>
          {body}
        </AppText>
      </View>
      <View style={[styles.hairline, { backgroundColor: skin.line }]} />
      <View style={styles.foot}>
        <AppText numberOfLines={1} selectable={false} style={[styles.cta, { color: accent }]}>
          {cta}
        </AppText>
        <AppIcon name="chevronRight" weight="line" size={10} color={accent} />
      </View>
    </Touchable>
  );
}

/** Around tiles. */
export const TILE_GRID = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: wonderRhythm.tight,
} as const;

/**
 * Two bases of 47% leave 6% for the gap, and a third tile no longer fits: at a width of 360 two
 * take about 338, which leaves some 22. Growing then shares out the rest, so a lone last tile
 * fills its row. The texts grow as well, which keeps the hairline and the foot at the bottom when
 * the neighbour is taller. Clipping holds the glow inside the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '47%',
    flexGrow: 1,
    minWidth: 0,
    gap: wonderRhythm.tight,
    padding: 12,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: wonderRhythm.tight,
  },
  texts: { flexGrow: 1, gap: 3 },
  title: { fontSize: wonderType.cardTitle, lineHeight: 19, fontWeight: '800' },
  body: { fontSize: 12, lineHeight: 17 },
  hairline: { height: StyleSheet.hairlineWidth },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  cta: { flexShrink: 1, fontSize: 12, fontWeight: '700' },
});
