/*
 * Draws the menu of a feed row as a bottom sheet, with a pressable line for each entry it is
 * given. Which entries there are and what a press does is settled by whoever builds them; the
 * sheet adds the look and applies one busy flag to all of its lines.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import type { RowMenuEntry } from './use-row-actions';

interface ExploreRowMenuSheetProps {
  title: string;
  subtitle: string;
  visible: boolean;
  busy: boolean;
  rows: readonly RowMenuEntry[];
  onClose: () => void;
}

/**
 * What isn't rows or busy goes straight on to AppBottomSheet: title, subtitle, visible and
 * onClose. A prop added to the interface would end up there too, unless it is taken out here.
 */
export function ExploreRowMenuSheet({ rows, busy, ...sheet }: ExploreRowMenuSheetProps) {
  return (
    <AppBottomSheet {...sheet}>
      {rows.map((row) => (
        <MenuRow key={row.key} row={row} busy={busy} />
      ))}
    </AppBottomSheet>
  );
}

function MenuRow({ row, busy }: { row: RowMenuEntry; busy: boolean }) {
  const colors = useColors();
  // The accent depends on both the colors and the dark setting, so it is worked out on each
  // render.
  const accent = accentInk(colors, useIsDark());
  const { icon, label, body, onPress } = row;
  return (
    <Touchable
      label={label}
      hint={body}
      disabled={busy}
      onPress={onPress}
      style={[styles.row, busy && styles.busy]}
    >
      <IconDisc icon={icon} tint={accent} />
      <View style={styles.texts}>
        <AppText style={styles.label}>{label}</AppText>
        <AppText size="caption" tone="muted">
          {body}
        </AppText>
      </View>
      <AppIcon name="chevronRight" weight="line" size={12} color={colors.textMuted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: space.md },
  busy: { opacity: 0.45 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  label: { fontWeight: '600' },
});
