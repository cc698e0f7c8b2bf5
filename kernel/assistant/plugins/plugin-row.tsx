/*
 * Draws one plugin of the tray as a pressable card with its icon and label. It keeps no state: the
 * owner supplies the label and the busy flag, and gets the whole plugin back on a press.
 */
import { StyleSheet } from 'react-native';
import type { AssistantPlugin } from '@/kernel/bff/plugins/parse-plugins';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { pluginIcon } from './known-plugins';

interface AssistantPluginRowProps {
  plugin: AssistantPlugin;
  label: string;
  /**
   * The tray passes one shared flag to its rows, so while a work is being started they are dimmed
   * and locked together.
   */
  busy: boolean;
  onPick: (plugin: AssistantPlugin) => void;
}

export function AssistantPluginRow({ plugin, label, busy, onPick }: AssistantPluginRowProps) {
  return (
    <Touchable
      label={label}
      busy={busy}
      disabled={busy}
      onPress={() => onPick(plugin)}
      style={[styles.row, cardLook(useColors(), useIsDark()), busy && styles.busy]}
    >
      <IconDisc square side={32} icon={pluginIcon(plugin.id)} />
      <AppText style={styles.label}>{label}</AppText>
    </Touchable>
  );
}

/**
 * The label takes the width left beside the disc, and minWidth 0 lets a long one shrink instead of
 * widening the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 52,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  busy: { opacity: 0.72 },
  label: { flex: 1, minWidth: 0, fontWeight: '600' },
});
