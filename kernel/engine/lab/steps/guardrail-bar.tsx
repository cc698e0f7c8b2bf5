/*
 * Draws the bar below the steps: a row of badges for the guards and a row of buttons for the
 * stream, the flame graph, the export and the shared session. It holds no state; each button
 * reports a press, and its look changes only when the caller passes new props.
 */
import { StyleSheet, View } from 'react-native';
import { GOOD } from '@/kernel/engine/lab/trace/status-color';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The stream and the flame graph are toggled from here, while the two modals are only opened;
 * closing them is up to the caller.
 */
interface LabStepsGuardrailBarProps {
  isBudgetBreached: boolean;
  isStreaming: boolean;
  onToggleStream: () => void;
  showFlameGraph: boolean;
  onToggleFlameGraph: () => void;
  showDslModal: boolean;
  onOpenDslModal: () => void;
  showCollabModal: boolean;
  onOpenCollabModal: () => void;
}

/** What guards every run, and what can be done with the plan. */
export function LabStepsGuardrailBar({
  isBudgetBreached,
  isStreaming,
  onToggleStream,
  showFlameGraph,
  onToggleFlameGraph,
  showDslModal,
  onOpenDslModal,
  showCollabModal,
  onOpenCollabModal,
}: LabStepsGuardrailBarProps) {
  const texts = useTexts(LAB_TEXTS).steps;
  const { border } = useColors();
  // The first two badges are fixed, and only the budget badge reacts, in word and tone. The stream
  // button is active in both states, so its label and colour tell them apart: the good colour
  // while streaming, otherwise the button's own default.
  return (
    <View style={[styles.bar, { borderTopColor: border }]}>
      <View style={styles.pills}>
        <AppBadge label={texts.piiRedact} />
        <AppBadge label={texts.semanticCache} />
        <AppBadge
          label={isBudgetBreached ? texts.budgetBreached : texts.budgetCap}
          tone={isBudgetBreached ? 'rose' : 'accent'}
        />
      </View>
      <View style={styles.pills}>
        <PillButton
          label={isStreaming ? texts.stopSimulation : texts.startSimulation}
          active
          color={isStreaming ? GOOD : undefined}
          feedback="none"
          repeats
          onPress={onToggleStream}
        />
        <PillButton
          label={showFlameGraph ? texts.collapseFlame : texts.expandFlame}
          active={showFlameGraph}
          onPress={onToggleFlameGraph}
        />
        <PillButton label={texts.exportDsl} active={showDslModal} onPress={onOpenDslModal} />
        <PillButton
          label={texts.collabButton}
          active={showCollabModal}
          onPress={onOpenCollabModal}
        />
      </View>
    </View>
  );
}

/**
 * Both rows wrap, since the translated labels differ in length and may not fit on one line.
 */
const styles = StyleSheet.create({
  bar: { gap: space.md, paddingTop: space.md, borderTopWidth: StyleSheet.hairlineWidth },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
