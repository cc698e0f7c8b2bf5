import { StyleSheet, View } from 'react-native';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/** Where this device cannot take the payment. */
export function CheckoutElsewhereNote() {
  const { elsewhereTitle, elsewhereBody } = useTexts(CHECKOUT_TEXTS).plans.guest;
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={`${elsewhereTitle}, ${elsewhereBody}`}
    >
      <AppCard style={styles.card}>
        <View style={styles.line}>
          <AppIcon name="store" size={16} />
          <AppText style={styles.title}>{elsewhereTitle}</AppText>
        </View>
        <AppText size="caption" tone="muted">
          {elsewhereBody}
        </AppText>
      </AppCard>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.xs, padding: space.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, fontWeight: '700' },
});
