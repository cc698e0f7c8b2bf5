/*
 * Shows one to-do in a bottom sheet, either to be read or, once `edit` is set, as a form in the
 * same place. The open id, the task and the edit all belong to the caller; the sheet itself keeps
 * just the last task it was given, so that its content outlives the moment in which the caller
 * lets go of it. Changes go out through `actions`, and the edit goes back through `onEdit`.
 * Dispatching the to-do and creating an app from it both hand `onClose` and their next step to
 * `closeThenOpen`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { resolveTodoStamp } from '@/kernel/today/draft-stamp';
import { bodyToRead } from '@/kernel/today/notebook/body-to-read';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { isTitleFromText, titleToRead } from '@/kernel/today/notebook/title-to-read';
import type { TaskActions } from '@/kernel/today/tasks/use-task-actions';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { TaskDetailActions } from './detail-actions';
import { EditFields, type TaskEdit } from './edit-fields';
import { TaskTovraneCard } from './plan-card';
import { isAppLike } from './task-text';

interface TodayTaskDetailSheetProps {
  /** By whatever id it had when it was opened; null closes the sheet. */
  openId: string | null;
  /** As it is now. */
  task: TodayTask | null;
  /** Null while it is read. */
  edit: TaskEdit | null;
  /**
   * Gets null to leave the form: after a cancel, or after a save that went through.
   */
  onEdit: (edit: TaskEdit | null) => void;
  actions: TaskActions;
  onClose: () => void;
}

/** One to-do, and all that can be done with it. */
export function TodayTaskDetailSheet({
  openId,
  task,
  edit,
  onEdit,
  actions,
  onClose,
}: TodayTaskDetailSheetProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const stampOf = useDayStamps(useLocale());
  // While it slides out it still shows what it showed.
  const [shown, setShown] = useState(task);
  // Setting state while rendering makes React start this component over before its children are
  // drawn, so the old task is not seen under the new id. The comparison with `shown` ends the
  // repetition. A null task is passed over, which keeps the last one on screen.
  if (task && task !== shown) setShown(task);
  // True until a first task has come; after that `shown` is not emptied again.
  if (!shown) return null;
  const { title, body, dueDate } = shown;
  // The beginning of the text is no title that somebody gave. A text that repeats the title is no text of its own.
  const ownTitle = title !== body && isTitleFromText(shown) ? '' : title;

  // `seen` is the task as it was when editing began. The remaining fields are laid over the task
  // that `update` hands in, so whatever the form does not hold, such as `done`, is taken from
  // there and not from `seen`.
  async function save({ seen, ...words }: TaskEdit): Promise<void> {
    // If the update reports that it did not go through, the form stays open with what was typed,
    // and no success is announced.
    if (!(await actions.update(seen.id, (now) => ({ ...now, ...words }), seen))) return;
    onEdit(null);
    showToast(today.toastWrote, { type: 'success' });
  }

  async function remove(): Promise<void> {
    // The sheet closes after a removal that went through; otherwise the to-do stays open. `shown`
    // is tested again because TypeScript does not carry the narrowing from the return above into a
    // function declaration.
    if (shown && (await actions.remove(shown))) onClose();
  }

  // `visible` follows `openId` and not `shown`, so the sheet can slide out with its last content.
  // The footer gives way to the form, which has its own save and cancel. With `openId` as its key
  // the plan card starts afresh for another to-do, yet keeps its state when the open one merely
  // gets a new id.
  return (
    <AppBottomSheet
      visible={openId !== null}
      title={titleToRead(shown)}
      subtitle={stampOf(shown.createdAt, resolveTodoStamp(shown))}
      bodyKey={openId}
      onClose={onClose}
      footer={
        !edit && (
          <TaskDetailActions
            task={shown}
            onToggleDone={() => void actions.toggle(shown)}
            onStartEdit={() => onEdit({ title: ownTitle, body, dueDate, seen: shown })}
            onDelete={() => void remove()}
          />
        )
      }
    >
      {edit ? (
        <EditFields
          edit={edit}
          onChange={onEdit}
          onSave={(words) => void save(words)}
          onCancel={() => onEdit(null)}
        />
      ) : (
        <View style={styles.body}>
          <TaskWords task={shown} />
          <TaskTovraneCard
            key={openId}
            task={shown}
            onUpdateTask={(update) => actions.update(shown.id, update)}
          />
          <AppButton
            label={today.tovraneDispatch}
            onPress={() => closeThenOpen(onClose, () => actions.dispatch(shown))}
          />
          <CreateAppButton task={shown} onClose={onClose} />
        </View>
      )}
    </AppBottomSheet>
  );
}

function TaskWords({ task }: { task: TodayTask }) {
  const { today } = useTexts(TODAY_TEXTS);
  const { detail } = useTexts(TODAY_TEXTS).tasks;
  const { title, body, tag, done, dueDate, tovraneStatus } = task;
  // Any state but `planned`, also a missing one, reads as in progress. It matters for an open
  // to-do alone: `done` wins over it in the badge below.
  const open = tovraneStatus === 'planned' ? detail.tovranePlanned : detail.inProgress;
  return (
    <>
      <View style={styles.badges}>
        <AppBadge label={done ? today.enabled : open} tone={done ? 'muted' : 'accent'} />
        <AppBadge label={tag || today.tabTasks} tone="muted" />
        {dueDate && <AppBadge label={detail.duePrefix + dueDate} tone="muted" />}
      </View>
      {isLong(title) && <AppText selectable>{title}</AppText>}
      {body !== title && <AppText selectable>{bodyToRead(task)}</AppText>}
    </>
  );
}

/** Whether the head of the sheet may cut it. Signs of Chinese and its neighbours take the room of two. */
function isLong(title: string): boolean {
  // 24 signs of the wide range count 48 and still fit; 25 count 50, and the title is then shown in
  // full above the text.
  return title.replace(/[\u2e80-\uffdc]/g, '__').length > FITS_HEAD;
}

const FITS_HEAD = 48;

function CreateAppButton({ task, onClose }: { task: TodayTask; onClose: () => void }) {
  const { detail } = useTexts(TODAY_TEXTS).tasks;
  if (!isAppLike(task)) return null;
  // A to-do without a title hands over its text instead.
  const create = () => openCreateStudio('coding', task.title || task.body);
  return (
    <AppButton
      variant="ghost"
      label={detail.createMicroApp}
      onPress={() => closeThenOpen(onClose, create)}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: space.md },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
