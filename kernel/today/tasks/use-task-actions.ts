/*
 * Gives a component the ways to change to-dos, each of which passes the change to the task store.
 * The adding, ticking, changing and removing ones wait for the store's answer and turn it into a
 * toast, mostly only when something went wrong. Those that return a boolean let the caller decide
 * whether to close a form or give the words back. Dispatching hands a to-do to the assistant and
 * does not wait for the store.
 */
import { getImHost } from '@/kernel/assistant/host/im-host';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { buildTovraneAssistantSeed } from '@/kernel/today/agents/assistant-seed';
import { matchTovraneAgent } from '@/kernel/today/agents/match-agent';
import type { TodayTask, TodayTaskInput } from '@/kernel/today/notebook/tasks/task-record';
import {
  appendTodayTask,
  clearCompletedTodayTasks,
  deleteTodayTask,
  markTodayTaskDone,
  updateTodayTask,
} from '@/kernel/today/notebook/tasks/task-store';
import { titleToRead } from '@/kernel/today/notebook/title-to-read';
import { todayWriteReceipt } from '@/kernel/today/write-receipt';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { showToast } from '@/kernel/ui/toast/show-toast';

export type TaskActions = ReturnType<typeof useTaskActions>;

/** What can be done with to-dos, and what the user is told of it. */
export function useTaskActions() {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const { receipt, detail } = useTexts(TODAY_TEXTS).tasks;
  const agents = useTexts(TODAY_TEXTS).agents;

  function tellMissed(): void {
    showToast(today.toastWroteMissed, { type: 'error' });
  }

  return {
    /** False when it was not kept. */
    async add(input: TodayTaskInput): Promise<boolean> {
      // A null task leaves the id undefined, and the receipt derives the landing from that id. A
      // to-do kept only on the device still returns true, with a warning toast; only a missed one
      // returns false.
      const task = await appendTodayTask(input);
      const { line, type, landed } = todayWriteReceipt(today, task?.id);
      showToast(line, { type });
      return landed;
    },

    async toggle({ id, done }: TodayTask): Promise<void> {
      hapticLight();
      // The new state is the opposite of the record passed in: `done: true` asks the store for
      // false. A landing other than the three below shows no toast.
      const landing = await markTodayTaskDone(id, !done);
      if (landing === 'device') showToast(receipt.device, { type: 'warning' });
      if (landing === 'refused') showToast(today.toastWroteDevice, { type: 'warning' });
      if (landing === 'missed') showToast(receipt.missed, { type: 'error' });
    },

    /** As `updateTodayTask`. False when nothing was changed. */
    async update(...[id, update, seen]: Parameters<typeof updateTodayTask>): Promise<boolean> {
      const task = await updateTodayTask(id, update, seen);
      if (!task) tellMissed();
      return task !== null;
    },

    /** Asks before. False when it is still there. */
    async remove({ id, ...words }: TodayTask): Promise<boolean> {
      // The id is split off for the store, and the remaining fields supply the title shown in the
      // question.
      const isSure = await askUser({
        title: today.todoDeleteConfirm,
        body: titleToRead(words),
        answers: [
          { label: detail.confirmDeleteBtn, value: true, look: 'danger' },
          { label: common.cancel, value: false },
        ],
      });
      if (!isSure) return false;
      const isGone = await deleteTodayTask(id);
      if (!isGone) tellMissed();
      return isGone;
    },

    async clearDone(): Promise<void> {
      hapticLight();
      // With nothing completed the count is 0 and no toast appears.
      const count = await clearCompletedTodayTasks();
      if (count > 0) showToast(`${today.todoClearCompletedToast} (${count})`, { type: 'success' });
    },

    /** The assistant opens with the to-do in its field; nothing is sent. */
    dispatch(task: TodayTask): void {
      const agentAssigned = matchTovraneAgent(task, agents).name;
      // The function form builds on the record as the store has it, so fields that differ from the
      // passed `task` are kept.
      void updateTodayTask(task.id, (now) => ({
        ...now,
        agentAssigned,
        tovraneStatus: 'dispatched',
      }));
      getImHost().openAssistant(buildTovraneAssistantSeed(task, agents, agentAssigned));
    },
  };
}
