/*
 * Shows a recommended policy with its confidence and rationale, and a button to accept it. Whether
 * it counts as applied is decided by the caller, so pressing changes nothing here until the prop
 * comes back true.
 */
import { StyleSheet, View } from 'react-native';
import type { PolicyRecommendation } from '@/kernel/bff/orch/evolution';
import { LabCardTitle } from '@/kernel/engine/lab/lab-card-title';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface PolicyCardProps {
  policy: PolicyRecommendation;
  isApplied: boolean;
  onApply: () => void;
}

/** What has helped with such a step before. */
export function PolicyCard({ policy, isApplied, onApply }: PolicyCardProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  // Confidence is a fraction and is shown as a whole percentage: 0.856 becomes 86. The button can
  // still be pressed once applied, so the caller must expect repeated calls.
  return (
    <View style={styles.card}>
      <LabCardTitle
        icon="bolt"
        title={texts.policyRecommendation}
        action={<AppBadge label={texts.confidence(Math.round(policy.confidence * 100))} />}
      />
      <AppText tone="muted">{policy.rationale}</AppText>
      <View style={styles.action}>
        <PillButton
          icon="check"
          label={isApplied ? texts.appliedToast : texts.applyRecommendation}
          active={isApplied}
          onPress={onApply}
        />
      </View>
    </View>
  );
}

/**
 * The row direction keeps the button at its own width; in a column it would stretch.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm },
  action: { flexDirection: 'row' },
});
