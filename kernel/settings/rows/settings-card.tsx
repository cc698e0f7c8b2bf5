/*
 * Draws the themed surface on which settings rows lie, and the line that callers put between two
 * of them; the card itself adds no dividers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Holds rows, which reach its edges. */
export function SettingsCard({ children }: { children: ReactNode }) {
  return <View style={[styles.card, cardLook(useColors(), useIsDark())]}>{children}</View>;
}

/** Between two rows of a card. */
export function SettingsDivider() {
  return (
    <View style={styles.divider}>
      <AppDivider />
    </View>
  );
}

/**
 * The card has no padding, so rows touch its sides; only the divider is inset.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.md },
  divider: { marginHorizontal: space.lg },
});
