import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CardArt } from '@/kernel/wonder/cards/card-art';
import { CARD_PRESSED, wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { WonderMarkGlow } from '@/kernel/wonder/cards/mark-glow';
import { MarkPill } from '@/kernel/wonder/cards/mark-pill';
import { rankLabel } from '@/kernel/wonder/cards/rank-row';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import type { BoardAppRow } from './app-rows';

interface WonderAppRankRowProps {
  item: BoardAppRow;
  /** From 1. */
  rank: number;
  playLabel: string;
  onPlay: (item: BoardAppRow) => void;
}

/** Something to play with, by its place on the board. */
export function WonderAppRankRow({ item, rank, playLabel, onPlay }: WonderAppRankRowProps) {
  const { title, summary, category, heat, icon, accent } = item;
  const skin = useWonderSkin();
  const ink = tagInk(accent, skin.isDark);
  const isFirst = rank === 1;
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
      style={[styles.row, wonderCardShell(skin, wonderRadius.tile, isFirst)]}
      pressedStyle={CARD_PRESSED}
    >
      {isFirst && <WonderMarkGlow color={accent} size={130} place="bottom" />}
      <AppText selectable={false} style={[styles.rank, { color: isFirst ? ink : skin.muted }]}>
        {rankLabel(rank)}
      </AppText>
      <CardArt icon={icon} mark={accent} size={36} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} selectable={false} style={[styles.title, { color: skin.text }]}>
          {title}
        </AppText>
        <AppText
          numberOfLines={1}
          selectable={false}
          style={[styles.summary, { color: skin.muted }]}
        >
          {summary}
        </AppText>
        <View style={styles.line}>
          {category && <MarkPill label={category} color={ink} />}
          {heat && (
            <AppText selectable={false} style={[styles.heat, { color: ink }]}>
              {`🔥 ${heat}`}
            </AppText>
          )}
        </View>
      </View>
      <View style={[styles.play, pill]}>
        <AppText selectable={false} style={[styles.playLabel, { color: ink }]}>
          {playLabel}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 64,
    paddingHorizontal: 12,
    paddingVertical: 10,
    overflow: 'hidden',
  },
  rank: { fontSize: 14, fontWeight: '800', fontVariant: ['tabular-nums'] },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: wonderType.cardTitle, fontWeight: '800' },
  summary: { fontSize: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: wonderRhythm.tight, marginTop: 2 },
  heat: { flexShrink: 0, fontSize: 12, fontWeight: '700' },
  play: {
    flexShrink: 0,
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: wonderRadius.pill,
  },
  playLabel: { fontSize: 12, fontWeight: '800' },
});
