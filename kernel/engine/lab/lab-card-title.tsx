/*
 * Lays out an icon, a title marked as a heading, and an optional element at the end, so that the
 * cards share one kind of first line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface LabCardTitleProps {
  icon: AppIconName;
  title: string;
  /** Stands at the end of the line. */
  action?: ReactNode;
}

/** The first line of a card of the lab. */
export function LabCardTitle({ icon, title, action }: LabCardTitleProps) {
  return (
    <View style={styles.row}>
      <AppIcon name={icon} size={14} />
      <Heading style={styles.words}>
        <AppText style={styles.title}>{title}</AppText>
      </Heading>
      {action}
    </View>
  );
}

/**
 * The words take the free width, which pushes the action to the end, and minWidth 0 lets a long
 * title shrink instead of pushing it out. The minimum height applies with or without an action.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 24 },
  words: { flex: 1, minWidth: 0 },
  title: { fontSize: 14, fontWeight: '800' },
});
