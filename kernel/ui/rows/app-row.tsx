/*
 * Lays out a card row of texts, an optional mark at the end and optional buttons beside them. With
 * `onPress` the texts and the mark become one pressable area; without it they sit in a plain view
 * of the same shape. The buttons are siblings of that area in both cases, so pressing one does not
 * also open the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { RowTexts } from './row-texts';

interface AppRowProps {
  title: string;
  subtitle?: string | null;
  /** A value or a mark; buttons too, but only while the row itself is none. */
  right?: ReactNode;
  /** The buttons of a row that can be pressed: they stand beside the area that opens it. */
  actions?: ReactNode;
  /**
   * Its presence alone decides whether the row is a button.
   */
  onPress?: () => void;
}

export function AppRow({ title, subtitle, right, actions, onPress }: AppRowProps) {
  const look = cardLook(useColors(), useIsDark());
  // Built once for both branches, so that a row looks the same whether or not it can be pressed.
  // `right` is part of it and therefore ends up inside the pressable area.
  const body = (
    <>
      <RowTexts title={title} subtitle={subtitle} gap={space.xs} />
      {right}
    </>
  );
  return (
    <View style={[styles.row, look]}>
      {onPress ? (
        <CardPress
          label={title}
          onPress={onPress}
          style={styles.body}
          pressedStyle={styles.pressed}
        >
          {body}
        </CardPress>
      ) : (
        <View style={styles.body}>{body}</View>
      )}
      {actions != null && <View style={styles.actions}>{actions}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: radius.md },
  body: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.85 },
  actions: { flexShrink: 0, maxWidth: '50%', paddingEnd: space.lg },
});
