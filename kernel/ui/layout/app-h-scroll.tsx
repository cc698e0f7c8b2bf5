/*
 * Lays its children out in one row that scrolls sideways, on top of the settings that sideways
 * scrollers share. The caller's styles come after the built-in ones, for the rail and for the row
 * inside it.
 */
import type { ReactNode, Ref } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import { SIDEWAYS_SCROLL } from './sideways-scroll';

interface AppHScrollProps extends Pick<ScrollViewProps, 'onLayout'> {
  ref?: Ref<ScrollViewInstance>;
  gap?: number;
  /** Without the space above the items. */
  compact?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sideways rail of chips, cards or posters, as tall as they are. */
export function AppHScroll({
  gap = space.md,
  compact = false,
  contentContainerStyle,
  style,
  children,
  ...scroll
}: AppHScrollProps) {
  // What is not taken out by name, such as `ref` and `onLayout`, reaches the scroller through
  // `scroll`.
  return (
    <ScrollView
      {...SIDEWAYS_SCROLL}
      {...scroll}
      style={[styles.rail, style]}
      contentContainerStyle={[
        styles.row,
        { gap, paddingTop: compact ? 0 : space.md },
        contentContainerStyle,
      ]}
    >
      {children}
    </ScrollView>
  );
}

/**
 * Without `flexGrow: 0` the rail would take the free height of a column around it.
 */
const styles = StyleSheet.create({
  rail: { flexGrow: 0, flexShrink: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingBottom: space.sm,
    paddingHorizontal: space.xs,
  },
});
