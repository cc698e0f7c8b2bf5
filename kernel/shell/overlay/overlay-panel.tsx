/*
 * Draws the bordered, rounded box around an overlay's content. The styles are layered: shared
 * panel first, then the placement, then the theme's colours, and last the paddings a caller
 * passes, so that these win.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppOverlayPanelProps {
  placement: 'sheet' | 'dock' | 'float';
  paddingTop?: number;
  paddingBottom?: number;
  children?: ReactNode;
}

/** The surface that an overlay draws its body on. */
export function AppOverlayPanel({
  placement,
  paddingTop,
  paddingBottom,
  children,
}: AppOverlayPanelProps) {
  // Paddings are compared with undefined, so a passed 0 counts and is not mistaken for a missing
  // value.
  const { surface, border } = useColors();
  return (
    <View
      style={[
        styles.panel,
        styles[placement],
        { backgroundColor: surface, borderColor: border },
        paddingTop !== undefined && { paddingTop },
        paddingBottom !== undefined && { paddingBottom },
      ]}
    >
      {children}
    </View>
  );
}

/**
 * A dock follows its content between two shares of its parent: 496 to 720 in one that is 800 high.
 * Only float has a bottom padding of its own.
 */
const styles = StyleSheet.create({
  panel: {
    gap: space.md,
    paddingTop: space.lg,
    paddingHorizontal: space.lg,
    borderWidth: 1,
    borderTopStartRadius: radius.lg,
    borderTopEndRadius: radius.lg,
  },
  sheet: { flex: 1, borderBottomWidth: 0 },
  dock: { minHeight: '62%', maxHeight: '90%' },
  float: {
    flex: 1,
    marginBottom: space.lg,
    paddingBottom: space.lg,
    borderBottomStartRadius: radius.lg,
    borderBottomEndRadius: radius.lg,
  },
});
