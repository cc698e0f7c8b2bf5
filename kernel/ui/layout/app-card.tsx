/*
 * Draws a padded, rounded box around its children, with the look that `cardLook` makes from the
 * current colours and dark mode.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface AppCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function AppCard({ style, children }: AppCardProps) {
  // The caller's style comes last, so it can override padding, corners and look.
  return <View style={[styles.card, cardLook(useColors(), useIsDark()), style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { padding: space.lg, borderRadius: 18 },
});
