/*
 * Puts a heading above a stack of sections: a small accent tick, the title, and a thin rule that
 * fills the rest of the line. Callers pass the sections as children, and the group spaces them
 * evenly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Sections that belong together, under a line that begins with their title. */
export function SettingsGroup({ title, children }: { title: string; children: ReactNode }) {
  const { accent, text } = useColors();
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <View style={[styles.tick, { backgroundColor: accent }]} />
        <Heading style={styles.title}>
          <AppText style={styles.words}>{title}</AppText>
        </Heading>
        <View style={[styles.rule, { backgroundColor: colorAlpha(text, 0.08) }]} />
      </View>
      {children}
    </View>
  );
}

/**
 * A long title shrinks and wraps, while `rule` grows into the free width and never gets narrower
 * than `space.lg`, so that the line stays visible.
 */
const styles = StyleSheet.create({
  group: { gap: space.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  tick: { width: 3, height: 14, borderRadius: radius.pill },
  title: { flexShrink: 1 },
  words: { fontWeight: '800' },
  rule: { flex: 1, height: 1, minWidth: space.lg },
});
