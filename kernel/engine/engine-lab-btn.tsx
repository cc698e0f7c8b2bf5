import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Opens the lab, where a request becomes a plan. */
export function EngineLabBtn({ onPress }: { onPress: () => void }) {
  const { labBtn } = useTexts().home;
  const colors = useColors();
  const ink = accentInk(colors, useIsDark());
  return (
    <Touchable
      label={labBtn}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colorAlpha(colors.accent, 0.12) }]}
    >
      <AppIcon name="wrench" size={12} color={ink} />
      <AppText
        size="caption"
        numberOfLines={1}
        selectable={false}
        style={[styles.label, { color: ink }]}
      >
        {labBtn}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    maxWidth: '60%',
    minHeight: 24,
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1, fontWeight: '600' },
});
