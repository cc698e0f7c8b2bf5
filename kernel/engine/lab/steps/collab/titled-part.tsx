/*
 * Puts a title with an icon, and a subtitle where there is one, above whatever children it gets,
 * so that the parts of the session modal share one spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabCardTitle } from '@/kernel/engine/lab/lab-card-title';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface TitledPartProps {
  icon: AppIconName;
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/**
 * Without a subtitle its line is left out and takes no gap.
 */
export function TitledPart({ icon, title, subtitle, children }: TitledPartProps) {
  return (
    <View style={styles.part}>
      <LabCardTitle icon={icon} title={title} />
      {subtitle && (
        <AppText size="caption" tone="muted">
          {subtitle}
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: space.sm } });
