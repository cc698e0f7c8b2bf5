import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';

/** What a page is there for, apart from its bars: a screen reader in a browser can go straight to it. */
export function MainPart({ children }: { children: ReactNode }) {
  return (
    <View {...ariaWebOnly({ role: 'main' })} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
