import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Brings the next suggestion. */
export function EngineShuffle({ onPress }: { onPress: () => void }) {
  const { engineShuffle } = useTexts().home;
  const { textMuted } = useColors();
  return (
    <Touchable
      label={engineShuffle}
      onPress={onPress}
      repeats
      style={[styles.pill, { backgroundColor: colorAlpha(textMuted, 0.12) }]}
    >
      <AppIcon name="shuffle" size={10} color={textMuted} />
      <AppText tone="muted" selectable={false} style={styles.label}>
        {engineShuffle}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: 3,
    borderRadius: radius.pill,
  },
  label: { fontSize: 11, fontWeight: '700' },
});
