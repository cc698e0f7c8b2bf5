/*
 * Draws one pressable line about prices, with a chevron that tells which way the next press goes,
 * and the card with the rates below it. The line and the card hang on a single flag in the
 * component, so nothing outside has to open or close them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { mint } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { ComputePricingDetailsCard } from './pricing-card';

/** Says how credits are charged, and unfolds the prices. */
export function PriceBanner() {
  const { prices } = useTexts(CREDITS_TEXTS);
  const { surfaceMuted, textMuted } = useColors();
  // Local to this mount, so the banner starts folded again whenever it is mounted anew. The card
  // is not hidden but left out while this is false.
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.block}>
      <Touchable
        label={prices}
        expanded={open}
        onPress={() => setOpen(!open)}
        repeats
        style={[styles.banner, { backgroundColor: surfaceMuted }]}
      >
        <View style={styles.dot} />
        <AppText size="caption" tone="muted" style={styles.words}>
          {prices}
        </AppText>
        <AppIcon name={open ? 'chevronUp' : 'chevronDown'} size={12} color={textMuted} />
      </Touchable>
      {open && <ComputePricingDetailsCard />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm },
  banner: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    borderRadius: radius.sm,
  },
  dot: { width: 8, height: 8, borderRadius: radius.pill, backgroundColor: mint },
  words: { flex: 1 },
});
