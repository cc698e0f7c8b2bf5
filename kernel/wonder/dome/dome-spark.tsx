/*
 * Shows one spark on a card, with three things to do with it. The roll button goes through the
 * shake detector, which lets a press through at most once per cooldown, then wobbles the card and
 * rolls the day. Asking opens the assistant with the spark's prompt, while making hands the whole
 * spark to its route. The spark is a prop and is not changed here, so a new one has to arrive from
 * the parent.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { space } from '@/kernel/ui/theme/tokens';
import { CARD_PRESSED, wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { rollWonderDay } from '@/kernel/wonder/sparks/almanac/day-roll';
import { runSparkRoute } from '@/kernel/wonder/sparks/card/spark-routes';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { DomeGhost } from './dome-ghost';
import { useShakeDetector, useWobble } from './use-shake';

/** The idea of the day, and what to do with it. */
export function DomeSpark({ spark }: { spark: WonderSpark }) {
  const texts = useTexts(WONDER_TEXTS);
  const skin = useWonderSkin();
  // The wobble runs through seven swings that last 255 ms together and end at 0, so the card comes
  // to rest where it began. With reduced motion `wobble` does nothing, but the day is still
  // rolled.
  const { style: wobbling, wobble } = useWobble();
  // With the usual cooldown of 1000 ms, a press at 0 counts, one at 600 is dropped and one at 1000
  // counts again. A dropped press does not lengthen the wait. `triggerShake` gives the light
  // haptic itself, and just for presses that count.
  const { triggerShake } = useShakeDetector({
    onShake() {
      wobble();
      rollWonderDay();
    },
  });
  // `wobbling` comes last in the style list because later entries win: its `transform` must not be
  // replaced by the card's own styles. Title and body share a plain inner view, so the card's gap
  // does not fall between them, just the body's margin of 2.
  return (
    <Animated.View style={[styles.card, wonderCardShell(skin, wonderRadius.card, true), wobbling]}>
      <AppText
        numberOfLines={1}
        style={[styles.kicker, { color: tagInk(skin.accent, skin.isDark) }]}
      >
        {texts.ideaKicker}
      </AppText>
      <View>
        <AppText numberOfLines={2} style={[styles.title, { color: skin.text }]}>
          {spark.title}
        </AppText>
        <AppText numberOfLines={2} style={[styles.body, { color: skin.muted }]}>
          {spark.body}
        </AppText>
      </View>
      <Touchable
        label={texts.roll}
        feedback="none"
        onPress={triggerShake}
        style={[
          styles.roll,
          { backgroundColor: skin.accent },
          { boxShadow: `0px 4px 22px ${colorAlpha(skin.accent, 0.45)}` },
        ]}
        pressedStyle={CARD_PRESSED}
      >
        <AppIcon name="shuffle" size={14} color={skin.onAccent} />
        <AppText selectable={false} style={[styles.rollLabel, { color: skin.onAccent }]}>
          {texts.roll}
        </AppText>
      </Touchable>
      <View style={styles.row}>
        <DomeGhost
          icon="chat"
          label={texts.ask}
          onPress={() => wonderNav().openAssistant(spark.prompt)}
        />
        <DomeGhost icon="wand" label={texts.make} onPress={() => runSparkRoute(spark)} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm, padding: space.md },
  kicker: { fontSize: 12, fontWeight: '800', textTransform: 'uppercase' },
  title: { fontSize: wonderType.sectionTitle, lineHeight: 22, fontWeight: '800' },
  body: { marginTop: 2, fontSize: wonderType.body, lineHeight: 18 },
  roll: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: wonderRadius.pill,
  },
  rollLabel: { flexShrink: 1, fontSize: 14, fontWeight: '800', textAlign: 'center' },
  row: { flexDirection: 'row', gap: 8 },
});
