/*
 * Shows the agent matched to a to-do and the steps of its plan, and lets the user make a plan or
 * tick steps off. The steps are not copied into local state: both actions hand a function to
 * `onUpdateTask`, and the card shows the result once the changed task comes back as a prop. Just
 * the waiting state of the planning lives here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { matchTovraneAgent } from '@/kernel/today/agents/match-agent';
import { generateTovranePlan } from '@/kernel/today/agents/plan-steps';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { TickMark } from '@/kernel/ui/controls/tick-mark';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface TaskTovraneCardProps {
  task: TodayTask;
  /**
   * Takes a function from the present task to the next one, so a change builds on what is stored
   * by then and not on what this render saw. The promise tells whether the change was kept.
   */
  onUpdateTask: (update: (task: TodayTask) => TodayTask) => Promise<boolean>;
}

const PLANNING_MS = 450;

/** Who sees to the to-do, and its steps. */
export function TaskTovraneCard({ task, onUpdateTask }: TaskTovraneCardProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { detail } = useTexts(TODAY_TEXTS).tasks;
  const agents = useTexts(TODAY_TEXTS).agents;
  const stack = useStacking();
  const [isPlanning, setIsPlanning] = useState(false);
  // Matched anew on each render from the task as it is, not read from `agentAssigned`. The agent
  // shown can therefore change with the words of the to-do before a new plan is made.
  const agent = matchTovraneAgent(task, agents);
  // A to-do without a plan has no steps, which hides the list and labels the chip as a first plan.
  const steps = task.planSteps ?? [];

  /** Makes a plan for the to-do as it is by then. This goes on when the sheet is closed. */
  function plan(): void {
    setIsPlanning(true);
    // The wait comes before the update, so an edit made in between is part of the plan. The new
    // steps replace the old ones, and with them their ticks.
    setTimeout(async () => {
      const isKept = await onUpdateTask((now) => ({
        ...now,
        planSteps: generateTovranePlan(now, agents),
        agentAssigned: matchTovraneAgent(now, agents).name,
        tovraneStatus: 'planned',
      }));
      // Comes after the awaited update, so the chip stays disabled until the outcome is known. The
      // toast appears just when the plan was kept.
      setIsPlanning(false);
      if (isKept) showToast(today.tovranePlanDone, { type: 'success' });
    }, PLANNING_MS);
  }

  // A step is known by its place alone, so the list must keep its order between the render and the
  // press.
  function tick(place: number): void {
    void onUpdateTask((now) => {
      // Copies the pressed step and leaves the stored ones as they are. A place beyond the end
      // changes no step.
      const next = (now.planSteps ?? []).map((step, at) =>
        at === place ? { ...step, done: !step.done } : step,
      );
      // The length is tested too, because `every` is true for an empty list and would mark a to-do
      // without steps as done.
      const isOver = next.length > 0 && next.every(({ done }) => done);
      // Ticking the last open step of three also completes the to-do. Taking a tick away again
      // leaves it done, because `now.done` is kept.
      return { ...now, planSteps: next, done: isOver || now.done };
    });
  }

  // The label follows the steps, not the status of the task.
  const label = steps.length > 0 ? detail.replan : today.tovranePlan;
  return (
    <AppCard style={styles.card}>
      <View style={[styles.head, stack.row]}>
        <IconDisc icon={agent.avatarIcon} />
        <View style={[styles.texts, stack.words]}>
          <AppText numberOfLines={1} style={styles.name}>
            {agent.name}
          </AppText>
          <AppText size="caption" tone="muted" numberOfLines={2}>
            {agent.role}
          </AppText>
        </View>
        <AppChip
          label={isPlanning ? today.tovranePlanGenerating : label}
          disabled={isPlanning}
          onPress={plan}
        />
      </View>
      {steps.length > 0 && (
        <View>
          <AppText size="caption" tone="muted" style={styles.name}>
            {`${today.tovraneSubtasks} (${steps.filter(({ done }) => done).length}/${steps.length})`}
          </AppText>
          {steps.map(({ text, done }, at) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: steps only come and go all together.
              key={at}
              role="checkbox"
              label={text}
              selected={done}
              repeats
              onPress={() => tick(at)}
              style={styles.step}
            >
              <TickMark on={done} size={20} />
              <AppText
                tone={done ? 'muted' : 'primary'}
                style={[styles.words, done && styles.done]}
              >
                {text}
              </AppText>
            </Touchable>
          ))}
        </View>
      )}
    </AppCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontWeight: '700' },
  step: { flexDirection: 'row', alignItems: 'center', gap: space.md, minHeight: 44 },
  words: { flex: 1, paddingVertical: space.sm },
  done: { textDecorationLine: 'line-through' },
});
