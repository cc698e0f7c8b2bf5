import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { a11yButton, a11yCard } from '@/kernel/ui/a11y/a11y-props';

interface IdentityHitProps {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** For the second of two targets that do the same: a screen reader finds the other one. */
  muted?: boolean;
  /** It shows more words than its label has: a page reads them all. */
  worded?: boolean;
  children: ReactNode;
}

export function IdentityHit({
  label,
  onPress,
  style,
  muted = false,
  worded = false,
  children,
}: IdentityHitProps) {
  function press() {
    hapticLight();
    onPress();
  }
  return (
    <Pressable
      {...(worded ? a11yCard(label) : a11yButton(label))}
      {...(muted && HIDDEN)}
      onPress={press}
      hitSlop={TOUCH_SLOP}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <View style={styles.content}>{children}</View>
    </Pressable>
  );
}

const TOUCH_SLOP = { top: 12, bottom: 12, left: 10, right: 10 };
const HIDDEN = {
  'aria-hidden': true,
  tabIndex: -1,
  importantForAccessibility: 'no-hide-descendants',
} as const;

const styles = StyleSheet.create({
  content: { pointerEvents: 'none' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
});
