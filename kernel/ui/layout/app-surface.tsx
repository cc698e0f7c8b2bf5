/*
 * Fills its parent with the theme's background colour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface AppSurfaceProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The caller's style comes last and can replace both the background and the filling.
 */
export function AppSurface({ style, children }: AppSurfaceProps) {
  return <View style={[styles.fill, { backgroundColor: useColors().bg }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
