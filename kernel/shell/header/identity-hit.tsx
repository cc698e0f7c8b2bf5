import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/kernel/ui/buttons/touchable';

interface IdentityHitProps extends Omit<TouchableProps, 'children' | 'pressedStyle'> {
  children: ReactNode;
}

export function IdentityHit({ children, ...target }: IdentityHitProps) {
  return (
    <Touchable {...target} pressedStyle={styles.pressed}>
      <View style={styles.content}>{children}</View>
    </Touchable>
  );
}

const CHIP_HEIGHT = 20;

/**
 * Chips are lower than a finger needs: they can be hit from the name above them down to where the screen below the
 * header begins with its first card.
 */
export const CHIP_REACH = { top: 6, bottom: 18, left: 3, right: 3 } as const;

export const CHIP_TARGET = {
  hitSlop: CHIP_REACH,
  style: { minWidth: 26, minHeight: CHIP_HEIGHT },
} as const;

const styles = StyleSheet.create({
  content: { pointerEvents: 'none' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
});
