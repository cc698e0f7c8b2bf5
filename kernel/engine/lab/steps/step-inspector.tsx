/*
 * Shows one step of the plan in a bottom sheet, with its facts, a search card or policy card where
 * they apply, and a note to send along with a retry. The outer component decides whether anything
 * is mounted; the inner one owns the open state and takes the note and the retry from
 * useStepRetry. Closing runs in two stages: the sheet is told to close, and the parent hears of it
 * only once the sheet has gone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { KnowledgeSearchCard } from './inspector/knowledge-search-card';
import { PolicyCard } from './inspector/policy-card';
import { StepFacts } from './inspector/step-facts';
import { useStepRetry } from './inspector/use-step-retry';
import type { StepStatus } from './run-state';

interface StepInspectorDrawerProps {
  visible: boolean;
  step: OrchStep | null;
  /** Its place in the plan, from 0. */
  index: number;
  /**
   * Taken as pending when left out.
   */
  status?: StepStatus;
  /** None while it has not run. */
  durationMs?: number | null;
  /**
   * Called when the sheet has finished closing, not when the user asks for it. The parent can then
   * drop the step without cutting the exit short.
   */
  onClose: () => void;
  /** Rejects when the step didn't succeed. */
  onRetryStep?: (stepId: string, note?: string) => Promise<void>;
}

/** All about one step of the plan. Each opening begins anew: what was written for one step is not for the next. */
export function StepInspectorDrawer({ visible, step, ...drawer }: StepInspectorDrawerProps) {
  // The key ties the state to the step: a change from s1 to s2 while the drawer is open mounts a
  // new inspector, and with it an empty note and an open sheet. Hiding the drawer unmounts it and
  // has the same effect.
  return visible && step ? <StepInspector key={step.id} step={step} {...drawer} /> : null;
}

/**
 * The outer component has already checked visible and step, so the step can't be null here.
 */
interface StepInspectorProps extends Omit<StepInspectorDrawerProps, 'visible' | 'step'> {
  step: OrchStep;
}

function StepInspector({
  step,
  index,
  status = 'pending',
  durationMs = null,
  onClose,
  onRetryStep,
}: StepInspectorProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { startSimulation, runPlays } = useTexts(LAB_TEXTS).steps;
  // Starts open, since this is mounted only when the drawer should show. It is kept apart from the
  // parent's visible, which would unmount the sheet at once and leave no time for it to slide out.
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  // A retry that succeeds closes the sheet through onDone. One that fails leaves it open with the
  // note in place, ready for another try.
  const { note, setNote, policy, isApplied, apply, isRetrying, retry } = useStepRetry({
    step,
    status,
    onRetryStep,
    onDone: close,
  });
  // A step counts as a search by its kind or by its capability; either one is enough to show the
  // card.
  const searches = step.kind === 'rag.search' || step.capability === 'system.rag.search';

  return (
    <AppBottomSheet
      visible={isOpen}
      onClose={close}
      onExited={onClose}
      title={step.title}
      subtitle={`#${index + 1}`}
      footer={
        onRetryStep && (
          <AppButton
            label={isRetrying ? runPlays : startSimulation}
            busy={isRetrying}
            onPress={() => void retry()}
          />
        )
      }
    >
      <View style={styles.body}>
        <StepFacts step={step} status={status} durationMs={durationMs} />
        {searches && <KnowledgeSearchCard />}
        {policy && <PolicyCard policy={policy} isApplied={isApplied} onApply={apply} />}
        {onRetryStep && (
          <View style={styles.note}>
            <AppText style={styles.title}>{texts.steeringTitle}</AppText>
            <AppInput
              label={texts.steeringTitle}
              placeholder={texts.steeringPlaceholder}
              value={note}
              onChangeText={setNote}
              multiline
            />
          </View>
        )}
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg },
  note: { gap: space.sm },
  title: { fontSize: 14, fontWeight: '700' },
});
