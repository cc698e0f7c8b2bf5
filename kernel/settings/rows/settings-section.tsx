/*
 * Stacks a small muted title, an optional caption and the content, with the title and caption held
 * closer together than the content below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface SettingsSectionProps {
  title: string;
  /**
   * Undefined, null and an empty string all leave the caption out, so no blank line takes up a
   * gap.
   */
  caption?: string | null;
  children: ReactNode;
}

/** A part of a `SettingsGroup`: a card or pills under a title. */
export function SettingsSection({ title, caption, children }: SettingsSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <AppText tone="muted" style={styles.title}>
          {title}
        </AppText>
        {caption ? (
          <AppText size="caption" tone="muted">
            {caption}
          </AppText>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.sm },
  head: { gap: 2 },
  title: { fontSize: 13, fontWeight: '700' },
});
