/*
 * Leads through breathing in, holding and breathing out, 12 seconds a cycle. `turn` counts the
 * phases since the start, and both the words and the cycle count are derived from it. A timer
 * moves the turn on, while `useBreathingCircle` moves the orb for the same length of time; the two
 * run side by side and share only phase, turn and pause.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { ItemOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

/** With how wide the circle is at its end. */
const PHASES = [
  { id: 'inhale', ms: 4000, scale: 1 },
  { id: 'hold', ms: 3000, scale: 1 },
  { id: 'exhale', ms: 5000, scale: 0.6 },
] as const;

/** Breathing to a circle. */
export function ZenBreath({ item }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  const [turn, setTurn] = useState(0);
  const [isPaused, setPaused] = useState(false);
  // Needed because a reset at turn 0 or 3 leads to the very same phase: without a new round the
  // timer would run on with the time that was left.
  const [round, setRound] = useState(0);
  // Turn 7 is 7 % 3 = 1, the hold, with floor(7 / 3) = 2 cycles done.
  const phase = PHASES[turn % PHASES.length] ?? PHASES[0];
  const style = useBreathingCircle(phase, turn, isPaused);
  const breatheOn = useEffectEvent(() => setTurn(turn + 1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new round begins its first phase anew.
  useEffect(() => {
    // A pause drops the timer and what had passed of it, so going on gives the phase its full time
    // again.
    if (isPaused) return;
    const timer = setTimeout(() => breatheOn(), phase.ms);
    return () => clearTimeout(timer);
  }, [phase, isPaused, round]);
  const { label, hint } = sandbox.zen[phase.id];
  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} style={style} />}
      kicker={interpolate(sandbox.zenCycles, { count: Math.floor(turn / PHASES.length) })}
      title={label}
      text={hint}
    >
      <CardButton
        icon="undo"
        label={sandbox.zenReset}
        onPress={() => {
          setTurn(0);
          setRound(round + 1);
        }}
      />
      <CardButton
        icon={isPaused ? 'play' : 'pause'}
        label={isPaused ? sandbox.zenResume : sandbox.zenPause}
        tint={item.accent}
        onPress={() => setPaused(!isPaused)}
      />
    </GameStage>
  );
}

/**
 * Gives the scale for the orb, heading for the phase's end size over the phase's whole length.
 */
function useBreathingCircle(phase: (typeof PHASES)[number], turn: number, isPaused: boolean) {
  // Starts at the size where breathing out ends, so the first breath in has room to grow.
  const scale = useAnimatedNumber(0.6);
  const still = useReducedMotion();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the turn begins the motion anew.
  useEffect(() => {
    // With reduced motion the circle stands still, but the words and the timer go on.
    if (still || isPaused) return;
    const run = Animated.timing(scale, {
      toValue: phase.scale,
      duration: phase.ms,
      easing: Easing.inOut(Easing.sin),
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start();
    // Stopping leaves the circle at its present size, and the next run sets out from there without
    // a jump.
    return () => run.stop();
  }, [scale, phase, turn, isPaused, still]);
  return { transform: [{ scale }] };
}
