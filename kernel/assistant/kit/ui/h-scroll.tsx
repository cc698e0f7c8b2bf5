/*
 * Lays its children out in one row that scrolls sideways, with spacing from the assistant's theme.
 * `style` goes to the scroll view itself and `contentContainerStyle` to the row inside it; both
 * come last, so they win over the defaults.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { useHiddenScrollBar } from '@/kernel/ui/layout/hidden-scroll-bar';
import { SIDEWAYS_SCROLL } from '@/kernel/ui/layout/sideways-scroll';

interface AppHScrollProps {
  /**
   * Replaces the theme's gap between items. Zero counts as a value and closes the gap; only
   * leaving it out keeps the default.
   */
  gap?: number;
  /** Without the space above the items. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function KitHScroll({
  gap,
  compact = false,
  style,
  contentContainerStyle,
  children,
}: AppHScrollProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <ScrollView
      {...SIDEWAYS_SCROLL}
      {...useHiddenScrollBar()}
      showsVerticalScrollIndicator={false}
      style={[styles.rail, style]}
      contentContainerStyle={[
        styles.row,
        gap !== undefined && { gap },
        !compact && styles.spaced,
        contentContainerStyle,
      ]}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The rail neither grows nor shrinks, so in a column it keeps the height of its items.
 */
const stylesOf = assistantStyles(({ radius, space }) => ({
  rail: { flexGrow: 0, flexShrink: 0, borderRadius: radius.md },
  row: {
    flexGrow: 0,
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: space.md,
    paddingBottom: space.sm,
    paddingHorizontal: space.xs,
  },
  spaced: { paddingTop: space.md },
}));
