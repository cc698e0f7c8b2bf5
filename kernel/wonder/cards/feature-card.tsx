/*
 * Draws the large card: a pressable upper part with art, kicker, title and body, then a hairline
 * and a foot with buttons and a short note. The upper part and the main button both send the
 * card's id to onPress, while the second button sends it to onAlt. The card keeps no state, and
 * its colours come from the skin and from the mark of the model.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { CardArt } from './card-art';
import type { FeatureModel } from './card-model';
import { CARD_PRESSED, wonderCardShell } from './card-shell';
import { WonderMarkGlow } from './mark-glow';

/** The one card in front. */
export function FeatureCard(card: FeatureModel) {
  // The texts arrive ready to show. The title is also the label of the upper part, so a screen
  // reader names that area by it.
  const { id, title, body, kicker, cta, icon, mark, cover, meta, altLabel, onAlt, onPress } = card;
  const skin = useWonderSkin();
  // The foot stands beside the pressable upper part and not inside it, so that a press on one of
  // its buttons is not also a press within another button. The third argument of wonderCardShell
  // gives this card the live border. The glow comes first in the tree and therefore lies behind
  // the words.
  return (
    <View style={[styles.card, wonderCardShell(skin, wonderRadius.card, true)]}>
      <WonderMarkGlow color={mark} size={200} />
      <Touchable
        label={title}
        worded
        hitSlop={0}
        onPress={() => onPress(id)}
        style={styles.main}
        pressedStyle={CARD_PRESSED}
      >
        <View style={styles.top}>
          <CardArt cover={cover} icon={icon} mark={mark} size={44} />
          <AppText
            numberOfLines={1}
            selectable={false}
            style={[styles.kicker, { color: tagInk(mark, skin.isDark) }]}
          >
            {kicker}
          </AppText>
        </View>
        <AppText numberOfLines={2} selectable={false} style={[styles.title, { color: skin.text }]}>
          {title}
        </AppText>
        <AppText numberOfLines={3} selectable={false} style={[styles.body, { color: skin.muted }]}>
          {body}
        </AppText>
      </Touchable>
      <View style={[styles.hairline, { backgroundColor: skin.line }]} />
      <View style={styles.foot}>
        <Touchable
          label={cta}
          onPress={() => onPress(id)}
          style={[styles.pill, { backgroundColor: skin.accent }]}
          pressedStyle={CARD_PRESSED}
        >
          <AppText selectable={false} style={[styles.label, { color: skin.onAccent }]}>
            {cta}
          </AppText>
          <AppIcon name="chevronRight" weight="line" size={10} color={skin.onAccent} />
        </Touchable>
        {altLabel && onAlt && (
          <Touchable
            label={altLabel}
            onPress={() => onAlt(id)}
            style={styles.pill}
            pressedStyle={CARD_PRESSED}
          >
            <AppText
              selectable={false}
              style={[styles.label, { color: tagInk(skin.accent, skin.isDark) }]}
            >
              {altLabel}
            </AppText>
          </Touchable>
        )}
        {meta ? (
          <AppText numberOfLines={1} style={[styles.meta, { color: skin.muted }]}>
            {meta}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The card must clip: a glow of size 200 is drawn 250 across and moved 125 past the corner.
 * Padding sits on the upper part and the foot instead of the card, so the press area reaches the
 * edges. In the foot, the automatic start margin pushes meta to the far end, and wrapping gives it
 * a line of its own when the buttons leave no room.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  main: { gap: 6, padding: 16 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wonderRhythm.stack,
    marginBottom: 4,
  },
  kicker: { flex: 1, minWidth: 0, fontSize: 12, fontWeight: '800', textTransform: 'uppercase' },
  title: { fontSize: wonderType.lead, lineHeight: 24, fontWeight: '800' },
  body: { fontSize: wonderType.body, lineHeight: 19 },
  hairline: { height: StyleSheet.hairlineWidth, marginHorizontal: 16 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: wonderRhythm.tight,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  pill: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: wonderRadius.pill,
  },
  label: { fontSize: wonderType.body, fontWeight: '800' },
  meta: { flexShrink: 1, marginStart: 'auto', fontSize: 12 },
});
