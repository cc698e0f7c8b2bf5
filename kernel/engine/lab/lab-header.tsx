import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

export function LabHeader({ onClose }: { onClose: () => void }) {
  const { common, home } = useTexts();
  const { accentSoft } = useColors();
  return (
    <View style={styles.row}>
      <View style={[styles.tile, { backgroundColor: accentSoft }]}>
        <AppIcon name="bolt" size={16} color="#fff" />
      </View>
      <View style={styles.lines}>
        <Heading>
          <AppText numberOfLines={1} style={styles.title}>
            {home.labTitle}
          </AppText>
        </Heading>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {home.labSubtitle}
        </AppText>
      </View>
      <AppCloseButton label={common.close} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  lines: { flex: 1, minWidth: 0 },
  title: { fontWeight: '800' },
});
