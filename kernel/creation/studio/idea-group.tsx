import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/** Cards of one origin in the rail of ideas, close below their heading. */
export function IdeaGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Heading style={styles.head}>
        <AppText size="caption" tone="muted" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
      </Heading>
      <View style={styles.cards}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: space.xs },
  // In Arabic it would stand at the far end of a rail that is longer than the screen.
  head: { alignSelf: 'flex-start' },
  title: { fontWeight: '700' },
  cards: { flexDirection: 'row', alignItems: 'stretch', gap: space.sm },
});
