/*
 * Draws one place on a leaderboard: number, initial, name with an optional badge, an optional line
 * below, and a button that switches something on or off. The first place gets a live border, a
 * glow and an accented number. The active state belongs to the caller: a press sends the id with
 * the opposite of active, and the button changes when the new value comes back.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { useFloatingRoom } from '@/kernel/ui/layout/use-scroller';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import type { RankModel } from './card-model';
import { CARD_PRESSED, wonderCardShell } from './card-shell';
import { WonderMarkGlow } from './mark-glow';
import { MarkPill } from './mark-pill';

/** Somebody on a leaderboard. */
export function WonderRankRow({
  id,
  rank,
  name,
  initial,
  meta,
  badge,
  mark,
  actionLabel,
  active,
  onAction,
}: RankModel) {
  const skin = useWonderSkin();
  // Colours the initial and the badge, both of which stand on a faint wash of this same family.
  const ink = tagInk(mark, skin.isDark);
  // For text on a plain ground: the first number and the label of an inactive button. An active
  // button is filled with the raw accent and takes onAccent instead.
  const accent = tagInk(skin.accent, skin.isDark);
  // Rests on rank alone, so two rows with rank 1 would both be lit.
  const isFirst = rank === 1;
  // Comes after the action style in the list below, so its values win over the shared ones, while
  // the background colour set last wins over both.
  const room = useFloatingRoom();
  // The button's label joins the action and the name, so that a screen reader can tell the same
  // action apart from row to row. The initial is hidden from it because the full name follows. The
  // glow is drawn first, behind the rest.
  return (
    <View style={[RANK_STYLES.row, wonderCardShell(skin, wonderRadius.tile, isFirst)]}>
      {isFirst && <WonderMarkGlow color={mark} size={120} place="bottom" />}
      <AppText style={[RANK_STYLES.rank, { color: isFirst ? accent : skin.muted }]}>
        {rankLabel(rank)}
      </AppText>
      <View style={[styles.avatar, { backgroundColor: colorAlpha(mark, 0.18) }]}>
        <AppText aria-hidden selectable={false} style={[styles.initial, { color: ink }]}>
          {initial}
        </AppText>
      </View>
      <View style={RANK_STYLES.texts}>
        <View style={RANK_STYLES.line}>
          <AppText numberOfLines={1} style={[RANK_STYLES.name, { color: skin.text }]}>
            {name}
          </AppText>
          {badge ? <MarkPill label={badge} color={ink} /> : null}
        </View>
        {meta ? (
          <AppText numberOfLines={1} style={[RANK_STYLES.meta, { color: skin.muted }]}>
            {meta}
          </AppText>
        ) : null}
      </View>
      <Touchable
        label={`${actionLabel} · ${name}`}
        selected={active}
        onPress={() => onAction(id, !active)}
        style={[RANK_STYLES.action, room, { backgroundColor: active ? skin.accent : skin.float }]}
        pressedStyle={CARD_PRESSED}
      >
        <AppText
          selectable={false}
          style={[RANK_STYLES.actionLabel, { color: active ? skin.onAccent : accent }]}
        >
          {actionLabel}
        </AppText>
      </Touchable>
    </View>
  );
}

/** "01", so that the names stand in one line. */
export function rankLabel(rank: number): string {
  // 7 becomes "07" and 12 stays as it is. padStart never cuts, so 100 keeps its three digits and
  // that row's name starts a little further in.
  return String(rank).padStart(2, '0');
}

/** The styles of a row, shared with the rows of apps. */
export const RANK_STYLES = StyleSheet.create({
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
  line: { flexDirection: 'row', alignItems: 'center', gap: wonderRhythm.tight },
  name: { flexShrink: 1, fontSize: wonderType.cardTitle, fontWeight: '800' },
  meta: { fontSize: 12 },
  action: {
    flexShrink: 0,
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: wonderRadius.pill,
  },
  actionLabel: { fontSize: 12, fontWeight: '800' },
});

/**
 * The avatar has a fixed size, so the names start at the same place whatever the width of the
 * initial.
 */
const styles = StyleSheet.create({
  avatar: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  initial: { fontSize: 15, fontWeight: '800' },
});
