/*
 * Plays the motion hooks on small cards: reveal, swap, press, presence and two ambient loops. One
 * round number drives the reveal and the swap together, and a separate flag shows or hides the
 * layer. Each motion sits in its own small component, which calls the hook and puts the resulting
 * style on an Animated.View. The press and ambient examples take nothing from the parent's state.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { useBreathMotion, useDriftMotion } from '@/kernel/ui/motion/ambient-motion';
import { useRevealMotion, useSwapMotion } from '@/kernel/ui/motion/entry-motion';
import { usePresenceMotion } from '@/kernel/ui/motion/presence-motion';
import { usePressMotion } from '@/kernel/ui/motion/press-motion';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

const ROWS = ['First', 'Second', 'Third'];
const HOLD = 'Press and hold';
const LAYER = 'A layer that comes and goes';

export function MotionGallery() {
  // Serves as the trigger of the rows and as the page number of the swapped card. A press takes it
  // from 1 to 2, so the rows get a new trigger while the card's title becomes "Page 2".
  const [round, setRound] = useState(1);
  // Only the wish to show the layer; whether it is still in the tree is decided by the presence
  // hook.
  const [visible, setVisible] = useState(true);
  return (
    <AppSection flush title="Motion" subtitle="Reveal, swap, press, presence, breath, drift">
      <AppButton label="Play again" onPress={() => setRound(round + 1)} />
      {ROWS.map((row, at) => (
        <Revealed key={row} trigger={round} delay={at * 80}>
          <AppText>{row}</AppText>
        </Revealed>
      ))}
      <Swapped page={round} />
      <Pressed />
      <AppButton
        variant="ghost"
        label={visible ? 'Hide the layer' : 'Show the layer'}
        onPress={() => setVisible(!visible)}
      />
      <View style={styles.stage}>
        <Layer visible={visible} />
      </View>
      <Ambient />
    </AppSection>
  );
}

interface RevealedProps {
  /**
   * A change of this value asks for the reveal again. The rows keep their keys, so they stay
   * mounted and rely on it to replay.
   */
  trigger: number;
  /**
   * Rises by 80 from row to row, giving 0, 80 and 160, so that the rows appear one after another.
   */
  delay: number;
  children: ReactNode;
}

/**
 * A component of its own, because a hook can't be called inside the map over the rows. This way
 * each row has its own motion.
 */
function Revealed({ trigger, delay, children }: RevealedProps) {
  return (
    <Animated.View style={useRevealMotion(trigger, delay)}>
      <AppCard>{children}</AppCard>
    </Animated.View>
  );
}

function Swapped({ page }: { page: number }) {
  const title = `Page ${page}`;
  return (
    <Animated.View style={useSwapMotion(page)}>
      <AppCard>
        <AppText size="heading">{title}</AppText>
      </AppCard>
    </Animated.View>
  );
}

function Pressed() {
  // Splits the hook's result: the style goes on the inner view that moves, and whatever else it
  // returns goes to the Touchable that receives the press. The null pressedStyle leaves the
  // visible feedback to this motion.
  const { style, ...handlers } = usePressMotion();
  return (
    <Touchable label={HOLD} {...handlers} pressedStyle={null}>
      <Animated.View style={style}>
        <AppCard>
          <AppText>{HOLD}</AppText>
        </AppCard>
      </Animated.View>
    </Touchable>
  );
}

function Layer({ visible }: { visible: boolean }) {
  // Rendering depends on mounted and not on visible, which lets the hook keep the layer in the
  // tree for a while after visible has turned false.
  const { mounted, style } = usePresenceMotion(visible);
  // Must come after the hook, since React needs the same hooks to run on each render, also while
  // the layer is gone.
  if (!mounted) return null;
  return (
    <Animated.View style={style}>
      <AppCard>
        <AppText>{LAYER}</AppText>
      </AppCard>
    </Animated.View>
  );
}

function Ambient() {
  const { accent } = useColors();
  const breath = useBreathMotion();
  const drift = useDriftMotion(6000);
  // Maps the value linearly to a size: 0 gives 1, 0.5 gives 1.125 and 1 gives 1.25, so the orb of
  // 28 grows to 35 at most within that range.
  const scale = breath.interpolate({ inputRange: [0, 1], outputRange: [1, 1.25] });
  // The same mapping for the second orb, as a shift to the side: 0.5 moves it by 60 and 1 by the
  // full 120. A transform doesn't affect layout, so nothing around it moves.
  const translateX = drift.interpolate({ inputRange: [0, 1], outputRange: [0, 120] });
  return (
    <View style={styles.ambient}>
      <Animated.View style={[styles.orb, { backgroundColor: accent, transform: [{ scale }] }]} />
      <Animated.View
        style={[styles.orb, { backgroundColor: accent, transform: [{ translateX }] }]}
      />
    </View>
  );
}

/**
 * The stage keeps a height of at least 54 even when the layer renders nothing, so the orbs below
 * don't jump up into its whole space.
 */
const styles = StyleSheet.create({
  stage: { minHeight: 54 },
  ambient: { flexDirection: 'row', gap: space.xl, padding: space.md },
  orb: { width: 28, height: 28, borderRadius: radius.pill },
});
