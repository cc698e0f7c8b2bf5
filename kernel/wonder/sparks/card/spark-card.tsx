/*
 * Draws an idea as a bordered card with an orb, a kicker line, title, body and an action chip. The
 * spark's tone gives the border colour and the ink of kicker, badge and chip, while the skin gives
 * the ground and the other words. The main part is one pressable face. The chip stands inside that
 * face as a mere label, or after it with a press of its own, and `trailing` comes last, outside
 * the face.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { sparkToneColor } from '@/kernel/wonder/sparks/spark-tone';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { CardChip } from './card-chip';
import { SparkOrb } from './spark-orb';

interface SparkCardProps {
  spark: WonderSpark;
  /**
   * Stands beside the kicker and is joined to the title in the press label; an empty string counts
   * as none.
   */
  badge?: string;
  /**
   * The words on the chip, which also serve as the hint of the face while the chip has no press of
   * its own.
   */
  actionLabel: string;
  onPress: () => void;
  /** Without it the label only says what a press on the card does. */
  onActionPress?: () => void;
  /** "rail": upright, beside others; "row": across the list. */
  variant?: 'rail' | 'row';
  /** Stands beside what is pressed. */
  trailing?: ReactNode;
}

/** An idea in brief. */
export function SparkCard({
  spark,
  badge = '',
  actionLabel,
  onPress,
  onActionPress,
  variant = 'rail',
  trailing,
}: SparkCardProps) {
  const skin = useWonderSkin();
  const tone = sparkToneColor(spark.tone, skin.isDark);
  // Words and chevron take this ink, derived from the tone; the border below uses the tone itself,
  // thinned.
  const ink = tagInk(tone, skin.isDark);
  const isRail = variant === 'rail';
  // Both conditions must hold. If `trailing` is given, onActionPress is not called: the chip moves
  // into the face, and touching it presses the card.
  const isChipPressed = onActionPress !== undefined && trailing === undefined;
  const edge = {
    backgroundColor: skin.glass,
    borderColor: colorAlpha(tone, skin.isDark ? 0.28 : 0.22),
  };
  // Placed exactly once below, inside CardPress or after it, depending on isChipPressed. The
  // handler must follow the same flag, or a touchable would end up within the pressable face.
  const chip = (
    <CardChip label={actionLabel} color={ink} onPress={isChipPressed ? onActionPress : undefined} />
  );
  return (
    <View style={[styles.card, isRail ? styles.rail : styles.row, edge]}>
      <CardPress
        label={badge ? `${spark.title} · ${badge}` : spark.title}
        hint={isChipPressed ? undefined : actionLabel}
        onPress={onPress}
        style={[styles.face, !isRail && styles.flat]}
      >
        <View style={styles.head}>
          <SparkOrb icon={spark.icon} tone={spark.tone} size={30} />
          {isRail && <Kicker spark={spark} badge={badge} color={ink} />}
        </View>
        <View style={styles.texts}>
          {!isRail && <Kicker spark={spark} badge={badge} color={ink} />}
          <AppText
            numberOfLines={2}
            selectable={false}
            style={[styles.title, { color: skin.text }]}
          >
            {spark.title}
          </AppText>
          <AppText
            numberOfLines={2}
            selectable={false}
            style={[styles.body, { color: skin.muted }]}
          >
            {spark.body}
          </AppText>
        </View>
        {!isChipPressed && chip}
      </CardPress>
      {isChipPressed && chip}
      {trailing}
    </View>
  );
}

interface KickerProps {
  spark: WonderSpark;
  badge: string;
  color: string;
}

/**
 * The small line over the title. In a rail it stands beside the orb, in a row it heads the column
 * of texts.
 */
function Kicker({ spark: { kicker }, badge, color }: KickerProps) {
  return (
    <View style={styles.kickers}>
      <AppText numberOfLines={1} selectable={false} style={[styles.kicker, { color }]}>
        {kicker}
      </AppText>
      {badge !== '' && (
        <View style={[styles.badge, { backgroundColor: colorAlpha(color, 0.12) }]}>
          <AppText numberOfLines={1} selectable={false} style={[styles.badgeText, { color }]}>
            {badge}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * In a rail, space-between pushes a chip with its own press to the bottom of the minimum height,
 * because it is then a sibling of the face. In the kicker line the kicker keeps its width up to
 * half the line, and the badge is what shrinks.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: wonderRadius.tile, padding: wonderRhythm.stack },
  rail: { width: 214, minHeight: 164, justifyContent: 'space-between', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: wonderRhythm.tight },
  face: { gap: wonderRhythm.tight },
  flat: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', gap: wonderRhythm.tight },
  kickers: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  kicker: { flexShrink: 0, maxWidth: '50%', fontSize: 11, fontWeight: '700' },
  badge: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
  },
  badgeText: { fontSize: 11, fontWeight: '700' },
  texts: { flexShrink: 1, minWidth: 0, gap: 2 },
  title: { fontSize: wonderType.cardTitle, lineHeight: 19, fontWeight: '800' },
  body: { fontSize: 12, lineHeight: 16 },
});
