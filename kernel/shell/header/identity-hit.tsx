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

/** A chip is drawn at the upper end of what a finger needs, which reaches down to the edge of the header. */
export const CHIP_TARGET = { minWidth: 28, minHeight: 44, paddingTop: 3 } as const;

const styles = StyleSheet.create({
  content: { pointerEvents: 'none' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
});
