/*
 * Draws one row from left to right: a bolt mark, a caption above a figure, and a button. The texts
 * and the press handler come from the parent and the row keeps no state, so a new figure appears
 * when the parent renders again. Theme colours are read at render time, while sizes and spacing
 * stand in the fixed styles below.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppStatBarProps {
  /**
   * Grouped with the value for a screen reader: "Points" and "120" are heard as one phrase,
   * "Points 120".
   */
  label: string;
  value: string;
  /**
   * Both the text seen on the button and the label handed to Touchable.
   */
  actionLabel: string;
  onPress: () => void;
}

/** One figure, and where more is to be had. */
export function AppStatBar({ label, value, actionLabel, onPress }: AppStatBarProps) {
  const { accent, accentSoft, surfaceMuted } = useColors();
  return (
    <View
      style={[
        styles.bar,
        { borderColor: colorAlpha(accent, 0.22), backgroundColor: colorAlpha(surfaceMuted, 0.8) },
      ]}
    >
      <View
        style={[
          styles.orb,
          { borderColor: colorAlpha(accent, 0.35), backgroundColor: colorAlpha(accentSoft, 0.28) },
        ]}
      >
        <AppIcon name="bolt" size={15} />
      </View>
      <View accessible accessibilityLabel={`${label} ${value}`} style={styles.texts}>
        <AppText size="caption" tone="muted" style={styles.label}>
          {label}
        </AppText>
        <AppText size="heading" numberOfLines={1} style={styles.value}>
          {value}
        </AppText>
      </View>
      <Touchable
        label={actionLabel}
        onPress={onPress}
        style={[styles.action, { backgroundColor: accentSoft }]}
        pressedStyle={styles.pressed}
      >
        <AppText size="caption" selectable={false} style={styles.actionLabel}>
          {actionLabel}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * The texts take what width the orb and the button leave. With minWidth 0 they may shrink, so a
 * long figure is cut to one line and does not push the button out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  orb: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
  },
  texts: { flex: 1, minWidth: 0 },
  label: { fontWeight: '700' },
  value: { fontWeight: '800', fontVariant: ['tabular-nums'] },
  action: { paddingHorizontal: space.lg, paddingVertical: 10, borderRadius: 12 },
  actionLabel: { color: '#fff', fontWeight: '800' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.93 }] },
});
