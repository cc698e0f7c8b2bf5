import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { SIDEWAYS_SCROLL } from '@/kernel/ui/layout/sideways-scroll';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

/** For code and tables, whose lines must not be broken. */
export function SidewaysPanel({ children }: { children: ReactNode }) {
  const { bg, border } = useColors();
  return (
    <ScrollView
      {...SIDEWAYS_SCROLL}
      {...REACHED_BY_KEYS}
      style={[styles.panel, { backgroundColor: bg, borderColor: border }]}
    >
      {children}
    </ScrollView>
  );
}

/** There is no button in it that would bring the arrow keys here. */
const REACHED_BY_KEYS = ariaWebOnly({ tabIndex: 0 });

const styles = StyleSheet.create({
  panel: { flexGrow: 0, flexShrink: 0, borderWidth: 1, borderRadius: radius.sm },
});
