/*
 * Draws the round, tinted frame at the top of a game. `GameOrb` takes any content, such as a
 * thrown number, and `ItemOrb` fills it with the item's icon in the item's accent. A motion comes
 * from the caller as `style`.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { WonderLabItem } from '@/kernel/wonder/lab/lab-items';

interface GameOrbProps {
  mark: string;
  /** A motion. */
  style?: Animated.WithAnimatedValue<object>;
  children: ReactNode;
}

/** What a game is played with. */
export function GameOrb({ mark, style, children }: GameOrbProps) {
  // Fill, edge and glow are all derived from the one `mark`, so a new accent needs no change here.
  const light = {
    backgroundColor: colorAlpha(mark, 0.16),
    borderColor: colorAlpha(mark, 0.4),
    boxShadow: `0px 0px 28px 2px ${colorAlpha(mark, 0.25)}`,
  };
  return <Animated.View style={[styles.orb, light, style]}>{children}</Animated.View>;
}

export function ItemOrb({ item, style }: Pick<GameOrbProps, 'style'> & { item: WonderLabItem }) {
  return (
    <GameOrb mark={item.accent} style={style}>
      <AppIcon name={item.icon} size={28} color={item.accent} />
    </GameOrb>
  );
}

/**
 * The radius of 36 is half of 72; change them together or the orb is no circle.
 */
const styles = StyleSheet.create({
  orb: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderWidth: 1,
    borderRadius: 36,
  },
});
