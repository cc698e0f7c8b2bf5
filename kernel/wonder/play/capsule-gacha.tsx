/*
 * Shows one idea at a time, as a capsule that is closed until a spark is held and open from then
 * on. The same draw opens the first one and, from the card's action button, asks for the next. The
 * hook holds the item and is given the app's own items to fall back on; gachaSpark then turns it
 * into the form that the pill, the prompt box and the actions share.
 */
import { Animated, StyleSheet, View } from 'react-native';
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useBreathMotion } from '@/kernel/ui/motion/ambient-motion';
import { grow, useRevealMotion } from '@/kernel/ui/motion/entry-motion';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { violet } from '@/kernel/ui/theme/palette';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { MarkPill } from '@/kernel/wonder/cards/mark-pill';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { gachaItems, rarityColor } from './gacha-items';
import { gachaSpark } from './game-sparks';
import { PlayActions } from './play-actions';
import { PlayCard } from './play-card';
import { PromptBox } from './prompt-box';
import { useHeldSpark } from './use-held-spark';

/** A capsule with an idea in it. */
export function WonderCapsuleGacha() {
  const { gacha, actions } = useTexts(WONDER_PLAY_TEXTS);
  const { spark, draw, isDrawing } = useHeldSpark({
    scenario: 'capsule-gacha',
    batchSize: 5,
    lowWatermark: 1,
    fallbackItems: gachaItems(useTexts(WONDER_PLAY_TEXTS).prizes),
  });
  // The button for another one exists only while a spark is held; before that, the closed capsule
  // is the way to draw. The key is the spark's id, so another idea mounts a new OpenCapsule
  // instead of changing the text of the old one.
  return (
    <PlayCard
      title={gacha.heading}
      sub={gacha.subheading}
      action={
        spark && (
          <CardButton flat icon="refresh" label={actions.another} busy={isDrawing} onPress={draw} />
        )
      }
    >
      {spark ? <OpenCapsule key={spark.id} item={spark} /> : <ClosedCapsule onOpen={draw} />}
    </PlayCard>
  );
}

/**
 * Keeps no state and only passes the press on: the parent swaps it for OpenCapsule as soon as a
 * spark is held.
 */
function ClosedCapsule({ onOpen }: { onOpen: () => void }) {
  const { gacha } = useTexts(WONDER_PLAY_TEXTS);
  const { text, base, accent } = useWonderSkin();
  // Drives the scale of the glow alone, so the orb with the icon stays still in front of it.
  const breath = useBreathMotion();
  return (
    <View style={styles.closed}>
      <View style={styles.side}>
        <AppText style={[styles.hint, { color: text }]}>{gacha.hint}</AppText>
        <Touchable
          label={gacha.open}
          feedback="success"
          onPress={onOpen}
          style={[styles.open, { backgroundColor: accent }]}
        >
          <AppText selectable={false} style={[styles.openLabel, { color: base }]}>
            {gacha.open}
          </AppText>
        </Touchable>
      </View>
      <View style={styles.halo}>
        <Animated.View style={[styles.glow, { transform: [{ scale: grow(breath, 0.86) }] }]} />
        <View style={styles.orb}>
          <AppIcon name="spark" size={24} color={tagInk(violet, true)} />
        </View>
      </View>
    </View>
  );
}

/**
 * Works on two forms of one idea: the raw item gives its id to the reveal motion, the spark made
 * from it gives what is shown and sent on.
 */
function OpenCapsule({ item }: { item: DynamicSpark }) {
  const { text, muted, isDark } = useWonderSkin();
  const motion = useRevealMotion(item.id);
  // Has to come before the color: a missing kicker becomes 'R' here, so the pill has a label and
  // rarityColor a string. The item's own category gives way to 'coding', which is thus what the
  // studio gets. An item gacha.tea becomes the spark gacha-gacha.tea.
  const spark = gachaSpark(item);
  const color = rarityColor(spark.kicker);
  return (
    <Animated.View style={[styles.opened, motion]}>
      <View style={styles.head}>
        <MarkPill label={spark.kicker} color={tagInk(color, isDark)} />
        <AppText style={[styles.title, { color: text }]}>{spark.title}</AppText>
      </View>
      <AppText style={[styles.body, { color: muted }]}>{spark.body}</AppText>
      <PromptBox prompt={spark.prompt} lines={3} />
      <PlayActions
        spark={spark}
        tint={color}
        onAsk={() => wonderNav().openAssistant(spark.prompt)}
        onCreate={() => openCreateStudio(spark.category, spark.prompt, spark.title)}
      />
    </Animated.View>
  );
}

/**
 * The glow fills the halo of 88 and lies out of the flow, so the orb of 64 sits over its middle
 * with 12 free on each side. The radii, 44 and 32, are half the sizes and make circles, so size
 * and radius change together.
 */
const styles = StyleSheet.create({
  // Low enough for a phone to show the button above the tab bar at once.
  closed: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  side: { flex: 1, minWidth: 0, gap: 10 },
  halo: { width: 88, height: 88, alignItems: 'center', justifyContent: 'center' },
  glow: {
    position: 'absolute',
    width: 88,
    height: 88,
    borderWidth: 1,
    borderColor: colorAlpha(violet, 0.3),
    borderRadius: 44,
    backgroundColor: colorAlpha(violet, 0.1),
  },
  orb: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorAlpha(violet, 0.5),
    borderRadius: 32,
    backgroundColor: colorAlpha(violet, 0.24),
  },
  hint: { fontSize: wonderType.body },
  open: {
    alignSelf: 'flex-start',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: wonderRadius.pill,
  },
  openLabel: { fontSize: 15, fontWeight: '800' },
  opened: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: wonderType.sectionTitle, fontWeight: '800' },
  body: { fontSize: wonderType.body, lineHeight: 19 },
});
