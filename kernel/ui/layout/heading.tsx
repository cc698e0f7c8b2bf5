import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';

interface HeadingProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Marks a title, so that a screen reader can step from one part of a screen to the next. */
export function Heading({ style, children }: HeadingProps) {
  return (
    <View accessible accessibilityRole="header" style={style} {...ariaWebOnly({ 'aria-level': 2 })}>
      {children}
    </View>
  );
}
