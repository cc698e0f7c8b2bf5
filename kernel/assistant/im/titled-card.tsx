/*
 * Draws a card with a bold heading, a muted caption if there is a detail, and then the children,
 * so that a caller with only a title and a status needs no layout of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface TitledCardProps {
  title: string;
  /** In small letters below. */
  detail?: string;
  /**
   * Stand below the detail, or right below the title where there is none.
   */
  children?: ReactNode;
}

export function TitledCard({ title, detail, children }: TitledCardProps) {
  return (
    <AppCard style={styles.card}>
      <AppText size="heading" style={styles.title}>
        {title}
      </AppText>
      {detail && (
        <AppText size="caption" tone="muted">
          {detail}
        </AppText>
      )}
      {children}
    </AppCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  title: { fontWeight: '700' },
});
