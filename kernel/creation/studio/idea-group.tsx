import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/** Cards of one origin in the rail of ideas, beside their heading: above them it would push the field out of sight. */
export function IdeaGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Heading style={styles.head}>
        <AppText size="caption" tone="muted" numberOfLines={3} style={styles.title}>
          {title}
        </AppText>
      </Heading>
      <View style={styles.cards}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  head: { maxWidth: 76 },
  title: { fontWeight: '700' },
  cards: { flexDirection: 'row', alignItems: 'stretch', gap: space.sm },
});
