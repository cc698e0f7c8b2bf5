import { StyleSheet, View } from 'react-native';
import type { AssistantPlugin } from '@/kernel/bff/plugins/parse-plugins';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { pluginIcon } from './known-plugins';

interface AssistantPluginRowProps {
  plugin: AssistantPlugin;
  label: string;
  busy: boolean;
  onPick: (plugin: AssistantPlugin) => void;
}

export function AssistantPluginRow({ plugin, label, busy, onPick }: AssistantPluginRowProps) {
  const colors = useColors();
  return (
    <Touchable
      label={label}
      busy={busy}
      disabled={busy}
      onPress={() => onPick(plugin)}
      style={[styles.row, cardLook(colors, useIsDark()), busy && styles.busy]}
    >
      <View style={[styles.mark, { backgroundColor: colorAlpha(colors.accent, 0.14) }]}>
        <AppIcon name={pluginIcon(plugin.id)} size={16} />
      </View>
      <AppText style={styles.label}>{label}</AppText>
    </Touchable>
  );
}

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
  mark: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  busy: { opacity: 0.72 },
  label: { flex: 1, minWidth: 0, fontWeight: '600' },
});
