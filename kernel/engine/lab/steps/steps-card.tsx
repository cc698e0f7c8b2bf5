/*
 * Draws the plan's steps with their run status and holds the state of what is opened from them.
 * The order and content of the steps belong to the parent: moves and restored snapshots go up
 * through callbacks and come back as new props. Playing goes through one run stream, whose state
 * feeds the progress, the rows and the drawer alike. The card resets that stream when the plan
 * changes, so a run's marks stay with the plan that was played.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { LabStepsGuardrailBar } from './guardrail-bar';
import { LastRunBanner } from './last-run-banner';
import { RunProgress } from './run-progress';
import { clearLocalWorkflowSnapshot, lastWorkflow, type WorkflowSnapshot } from './run-snapshot';
import { stepDuration, stepStatus } from './run-state';
import { StepRow } from './step-row';
import { LabStepsModals } from './steps-modals';
import { useWorkflowExecutionStream } from './use-run-stream';

interface LabStepsCardProps {
  /** Kept with a run, to be restored with it. */
  goal: string;
  kindId: string | null;
  /** Of the kind that was chosen. */
  kindLabel: string;
  playbookId?: string;
  fingerprint?: string;
  /** In the order shown. */
  steps: readonly OrchStep[];
  /**
   * Takes positions in `steps`, counted from 0: moving the second step up calls it with 1 and 0.
   */
  onMove: (from: number, to: number) => void;
  onResumeSnapshot: (snapshot: WorkflowSnapshot) => void;
}

/** The steps of the plan, which can be moved, looked into and played. */
export function LabStepsCard({
  goal,
  kindId,
  kindLabel,
  playbookId,
  fingerprint,
  steps,
  onMove,
  onResumeSnapshot,
}: LabStepsCardProps) {
  const home = useTexts(HOME_TEXTS);
  const texts = useTexts(LAB_TEXTS).steps;
  const run = useWorkflowExecutionStream();
  const kept = useValue(lastWorkflow);
  // The run whose offer was taken up. Its snapshot stays kept, and just its banner is hidden; a
  // kept run with another id is offered again.
  const [restoredId, setRestoredId] = useState<string | null>(null);
  // An id and not a position, so the drawer stays with its step when that step is moved.
  const [inspectedId, setInspectedId] = useState<string | null>(null);
  const [showsFlame, setShowsFlame] = useState(false);
  // One value for two dialogs, so they can't be open together.
  const [opened, setOpened] = useState<'dsl' | 'collab' | null>(null);
  // Is -1 when nothing is inspected or the step has left the plan. `inspected` is then undefined,
  // which closes the drawer.
  const inspectedAt = steps.findIndex(({ id }) => id === inspectedId);
  const inspected = steps[inspectedAt];

  // All templates use the same step ids. The titles are added, or another plan would show the progress of this one.
  const planKey = steps
    .map(({ id, title }) => `${id} ${title}`)
    .sort()
    .join('\n');
  // The effect below returns `resetStream` as its cleanup, so nothing is reset on mounting, but a
  // changed `planKey` or unmounting does it. The key is sorted so that a mere move keeps the
  // progress: "s1 Note" and "s2 Song" give the same key in either order. `resetStream` is taken
  // out because `run` is a new object on each render, while this function stays the same.
  const { resetStream } = run;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another plan has not run yet
  useEffect(() => resetStream, [planKey, resetStream]);

  // The promise gives the status the run ended with. The bar ignores it, but a retry from the
  // drawer needs it.
  const play = () => run.startStream({ steps, goal, kindId });

  return (
    <View style={styles.section}>
      <RunProgress
        title={home.labSteps}
        status={run.status}
        progressPercent={run.progressPercent}
      />
      {kept && run.status === 'idle' && kept.runId !== restoredId && (
        <LastRunBanner
          run={kept}
          onResume={() => {
            setRestoredId(kept.runId);
            onResumeSnapshot(kept);
          }}
          onForget={() => void clearLocalWorkflowSnapshot()}
        />
      )}
      {steps.length === 0 && <AppText tone="muted">{texts.noSteps}</AppText>}
      {steps.map((step, index) => (
        <StepRow
          key={step.id}
          step={step}
          index={index}
          total={steps.length}
          status={stepStatus(run, step.id)}
          locked={run.isStreaming}
          onInspect={() => setInspectedId(step.id)}
          onMove={onMove}
        />
      ))}
      {/* The flame graph opens where the finger is, not below what can be seen. */}
      <LabStepsModals
        steps={steps}
        kindLabel={kindLabel}
        playbookId={playbookId}
        fingerprint={fingerprint}
        isBudgetBreached={false}
        showFlameGraph={showsFlame}
        onInspectStep={setInspectedId}
        inspectingStep={inspected ? { step: inspected, index: inspectedAt } : null}
        inspectorStatus={inspected ? stepStatus(run, inspected.id) : 'pending'}
        inspectorDurationMs={inspected ? stepDuration(run, inspected.id) : null}
        onCloseInspector={() => setInspectedId(null)}
        onRetryStep={async () => {
          // The whole plan is played again, not the one step. Any end but `completed` has to
          // throw, since the drawer learns of a failure from the rejected promise.
          const ended = await play();
          if (ended !== 'completed') throw new Error(`The run is ${ended}.`);
        }}
        showDslModal={opened === 'dsl'}
        onCloseDslModal={() => setOpened(null)}
        showCollabModal={opened === 'collab'}
        onCloseCollabModal={() => setOpened(null)}
      />
      <LabStepsGuardrailBar
        // Nothing of what plays here costs anything.
        isBudgetBreached={false}
        isStreaming={run.isStreaming}
        onToggleStream={() => (run.isStreaming ? run.abortStream() : void play())}
        showFlameGraph={showsFlame}
        onToggleFlameGraph={() => setShowsFlame(!showsFlame)}
        showDslModal={opened === 'dsl'}
        onOpenDslModal={() => setOpened('dsl')}
        showCollabModal={opened === 'collab'}
        onOpenCollabModal={() => setOpened('collab')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: space.sm, paddingTop: space.lg } });
