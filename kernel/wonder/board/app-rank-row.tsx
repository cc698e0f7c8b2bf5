/*
 * Draws one app of the board as a card with its rank, art, texts and play label. The whole card is
 * a single touch target: the play pill is only drawn, and a press anywhere hands the item to
 * `onPlay`. First place stands out by its card shell, a glow and a rank in the accent's ink.
 * Colors come from the item's accent and the current skin.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CardArt } from '@/kernel/wonder/cards/card-art';
import { CARD_PRESSED, wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { WonderMarkGlow } from '@/kernel/wonder/cards/mark-glow';
import { MarkPill } from '@/kernel/wonder/cards/mark-pill';
import { RANK_STYLES, rankLabel } from '@/kernel/wonder/cards/rank-row';
import { wonderRadius } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import type { BoardAppRow } from './app-rows';

interface WonderAppRankRowProps {
  item: BoardAppRow;
  /** From 1. */
  rank: number;
  /**
   * Shown in the pill and also joined to the title as the label of the whole card.
   */
  playLabel: string;
  onPlay: (item: BoardAppRow) => void;
}

/** Something to play with, by its place on the board. */
export function WonderAppRankRow({ item, rank, playLabel, onPlay }: WonderAppRankRowProps) {
  // `category` and `heat` may be absent, and their parts of the foot line are then left out.
  const { title, summary, category, heat, icon, accent } = item;
  const skin = useWonderSkin();
  // The accent as a text color for a light or dark skin. The pill's ground and border use the
  // plain accent instead.
  const ink = tagInk(accent, skin.isDark);
  const isFirst = rank === 1;
  // One accent at two strengths: 0.18 for the ground, and 0.38 so that the border stands out from
  // it.
  const pill = {
    backgroundColor: colorAlpha(accent, 0.18),
    borderColor: colorAlpha(accent, 0.38),
  };
  return (
    <Touchable
      label={`${title} · ${playLabel}`}
      worded
      hitSlop={0}
      onPress={() => onPlay(item)}
      style={[RANK_STYLES.row, wonderCardShell(skin, wonderRadius.tile, isFirst)]}
      pressedStyle={CARD_PRESSED}
    >
      {isFirst && <WonderMarkGlow color={accent} size={130} place="bottom" />}
      <AppText selectable={false} style={[RANK_STYLES.rank, { color: isFirst ? ink : skin.muted }]}>
        {rankLabel(rank)}
      </AppText>
      <CardArt icon={icon} mark={accent} size={36} />
      <View style={RANK_STYLES.texts}>
        <AppText
          numberOfLines={1}
          selectable={false}
          style={[RANK_STYLES.name, { color: skin.text }]}
        >
          {title}
        </AppText>
        <AppText
          numberOfLines={1}
          selectable={false}
          style={[RANK_STYLES.meta, { color: skin.muted }]}
        >
          {summary}
        </AppText>
        <View style={[RANK_STYLES.line, styles.foot]}>
          {category && <MarkPill label={category} color={ink} />}
          {heat && (
            <AppText selectable={false} style={[styles.heat, { color: ink }]}>
              {`🔥 ${heat}`}
            </AppText>
          )}
        </View>
      </View>
      <View style={[RANK_STYLES.action, styles.play, pill]}>
        <AppText selectable={false} style={[RANK_STYLES.actionLabel, { color: ink }]}>
          {playLabel}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * `play` sets only the width of the border, as its color comes from `pill` with each item. `heat`
 * does not shrink, so a long category can't squeeze it.
 */
const styles = StyleSheet.create({
  foot: { marginTop: 2 },
  heat: { flexShrink: 0, fontSize: 12, fontWeight: '700' },
  play: { borderWidth: 1 },
});
