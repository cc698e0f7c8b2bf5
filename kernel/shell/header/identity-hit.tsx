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

/** The two lines of the header share its height: the upper one reaches up, the lower one down. */
export const UPPER_LINE = { top: 12, bottom: 2, left: 3, right: 3 };
export const LOWER_LINE = { top: 1, bottom: 12, left: 3, right: 3 };

const styles = StyleSheet.create({
  content: { pointerEvents: 'none' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
});
