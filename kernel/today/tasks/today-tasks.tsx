/*
 * Runs the to-do room: the form for a new to-do, filters, search, the list, the sheet of the open
 * one, and the agents below. The tasks pass through the filter, then the search, then a limit on
 * the rows shown; changes from the form, the rows and the sheet go out through one set of actions.
 * The form and the edit live in draft cells outside the component and can outlast it, while the
 * filter, the query and the open id are plain state and start over with each mount.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { useDraft } from '@/kernel/nav/use-draft';
import { hapticLight } from '@/kernel/platform/haptics';
import { createDraftCell } from '@/kernel/session/draft-cell';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { todayTasksSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { TodayAgents } from '@/kernel/today/agents/today-agents';
import { useDayTasks } from '@/kernel/today/brief/use-day-tasks';
import type { TodayTask, TodayTaskInput } from '@/kernel/today/notebook/tasks/task-record';
import { flushPendingDraftTasks, todayTaskId } from '@/kernel/today/notebook/tasks/task-store';
import type { SurfaceKind } from '@/kernel/today/surface/surface-kind';
import { useReopen } from '@/kernel/today/surface/use-reopen';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { LongRows } from '@/kernel/ui/lists/long-rows';
import { space } from '@/kernel/ui/theme/tokens';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { TaskCreator } from './creator/task-creator';
import { BLANK_FORM, type TaskForm } from './creator/task-input';
import type { TaskEdit } from './detail/edit-fields';
import { TodayTaskDetailSheet } from './detail/task-detail-sheet';
import { TasksDoneBar } from './done-bar';
import { TasksFilterBar } from './filter-tabs';
import { countTasks, filterTasks, type TaskFilterKey } from './task-filter';
import { TodayTodoRow } from './task-row';
import { TasksEmptyView } from './tasks-empty';
import { useTaskActions } from './use-task-actions';

interface TodayTasksProps {
  /** Grows with each pull to refresh. */
  reloadKey?: number;
}

const STEP = 10;
/**
 * With fewer to-dos there is no search field, unless a search is under way: it could not be
 * cleared if the field went.
 */
const LEAST_TO_SEARCH = 2;

/** The open to-do that is changed, and what it is about to say. */
const edited = createDraftCell<{ id: string; edit: TaskEdit } | null>(null, 'to-do edit');

/** The to-do that is being written; null while the form is closed. */
const openForm = createDraftCell<TaskForm | null>(null, 'to-do');

/** The to-dos of the day, and who works on them. */
export function TodayTasks({ reloadKey = 0 }: TodayTasksProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { search } = useTexts(TODAY_TEXTS).tasks;
  const { listMore, listFold } = useTexts(TODAY_TEXTS).notes;
  const account = useSessionIdentityKey();
  const actions = useTaskActions();

  const [filter, setFilter] = useState<TaskFilterKey>('all');
  const form = useDraft(openForm);
  const [openId, setOpenId] = useState<string | null>(null);
  const editing = useDraft(edited);
  // Picks up an edit that was kept while no sheet is open, for example after signing in again. The
  // id stored with the edit tells which to-do to open.
  useReopen(editing !== null && openId === null, () => setOpenId(editing?.id ?? null));
  const [query, setQuery] = useState('');

  const { tasks, emptyKind, reload, reread } = useListedTasks(reloadKey);
  const noteHit = useSearchHit(todayTasksSearchLane, query);
  const needle = searchNeedle(query);
  // Takes the term first, so that the list can be filtered with the current words while the search
  // field tries other terms, and those against all tasks rather than the filtered ones.
  const matches = (term: string) => (task: TodayTask) => matchesWords(term, task.title, task.body);
  // Counted before the search is applied, so the numbers on the tabs do not move while somebody
  // types. With 12 open to-dos of which 3 match, the tab says 12 and the list has 3.
  const counts = countTasks(tasks);
  const filtered = filterTasks(tasks, filter);
  const found = needle ? filtered.filter(matches(needle)) : filtered;
  // The joined string stands for the list on view. It changes with the filter, the words and the
  // account, but not when a task is added or ticked.
  const shown = useShownRows(found, STEP, [filter, needle, account].join('|'));
  // Looked up at each render from the id, so the sheet gets the task as it is now and not as it
  // was when opened.
  const openTask = openId === null ? null : findTask(tasks, openId);
  // Deleted in another tab. What somebody is changing stays, and can still be saved.
  if (openId !== null && !openTask && !editing) setOpenId(null);

  async function add(input: TodayTaskInput, filled: TaskForm): Promise<void> {
    // Taken before the wait, to be compared after it. The form closes without waiting for the
    // save, and `filled` is what can bring it back.
    const bucket = workspaceCacheBucket();
    openForm.reset();
    if (await actions.add(input)) return;
    // The to-do was not saved, so the form comes back. Not over another form that is open by then, and not for another
    // user.
    if (!openForm.get() && stillSameHand(bucket)) openForm.set(filled);
  }

  // The bar for finished to-dos gets all of them, not just those that match the search, so the
  // report does not depend on the query. The sheet gets the edit only when its id is the open one;
  // an edit of another to-do does not appear in it. Asking again is offered for `unreached` and no
  // other kind.
  return (
    <View style={styles.room}>
      <AppSection
        flush
        // The room's own name stands above it.
        title={today.todosSub}
        headerAction={
          <AppChip
            label={form ? today.collapse : today.todosNew}
            selected={!form}
            onPress={() => (form ? openForm.reset() : void openNew())}
          />
        }
      >
        {form && (
          <TaskCreator
            form={form}
            onChange={openForm.set}
            onSave={(input, filled) => void add(input, filled)}
            onCancel={openForm.reset}
          />
        )}
        <TasksFilterBar activeFilter={filter} onSelectFilter={setFilter} counts={counts} />
        {filter === 'done' && (
          <TasksDoneBar
            doneTasks={filterTasks(tasks, 'done')}
            onClearCompleted={() => void actions.clearDone()}
          />
        )}
        {(tasks.length >= LEAST_TO_SEARCH || needle !== '') && (
          <ListFind
            lane={todayTasksSearchLane}
            query={query}
            onQuery={setQuery}
            hasHits={(term) => tasks.some(matches(term))}
            placeholder={search.placeholder}
            recentTitle={search.recentTitle}
            recentClear={search.recentClear}
          />
        )}
        {found.length === 0 && (
          <TasksEmptyView
            query={query}
            emptyKind={emptyKind}
            onClearQuery={() => setQuery('')}
            onOpenGlobalSearch={(term) => {
              // Both ways on from the search, this one and opening a row, call `noteHit` first.
              noteHit();
              openSearch(term);
            }}
            onAddNew={() => void openNew()}
            onRetry={emptyKind === 'unreached' ? reload : undefined}
          />
        )}
        <LongRows
          rows={shown.rows}
          rowKey={({ id }) => id}
          renderRow={(task) => (
            <TodayTodoRow
              item={task}
              onToggle={(item) => void actions.toggle(item)}
              onOpen={({ id }) => {
                hapticLight();
                noteHit();
                // Keeps the id and not the task. The sheet opens with what is at hand, and the
                // reading started next is not waited for; its result comes in through `tasks`.
                setOpenId(id);
                // Whoever goes on with it here should have before them what they wrote on another device.
                void reread();
              }}
            />
          )}
        />
        <MoreRows of={shown} more={listMore} fold={listFold} />
      </AppSection>
      <ModuleGate id="today.agents">
        <TodayAgents taskStats={counts} isTold={emptyKind === 'unreached'} />
      </ModuleGate>
      <TodayTaskDetailSheet
        openId={openId}
        task={openTask}
        edit={editing?.id === openId ? editing.edit : null}
        onEdit={(edit) => edited.set(edit && openId !== null ? { id: openId, edit } : null)}
        actions={actions}
        onClose={() => {
          // Both have to go together. An edit left behind without an open id would make
          // `useReopen` open the sheet again.
          setOpenId(null);
          edited.reset();
        }}
      />
    </View>
  );
}

/**
 * Asks for a kept draft before it puts up a blank form. Without the wait, or without the check
 * after it, a blank form could replace a to-do that somebody had begun.
 */
async function openNew(): Promise<void> {
  await openForm.resume();
  if (!openForm.get()) openForm.set(BLANK_FORM);
}

/** They are read anew with each pull to refresh. */
function useListedTasks(reloadKey: number) {
  const [refreshes, setRefreshes] = useState(0);
  // The key changes with each refresh and when the room comes to the front or leaves it: after a
  // pull, `0|true` becomes `1|true`.
  const { tasks, kind, reload, reread } = useDayTasks([refreshes, useIsInFront()].join('|'));

  // The order matters: pending drafts are flushed first, so that the reading after them can
  // include them, and the counter goes up last. As an effect event it sees the latest `reread`
  // without being a dependency of the effect.
  const refresh = useEffectEvent(async () => {
    await flushPendingDraftTasks();
    await reread();
    setRefreshes((count) => count + 1);
  });
  useEffect(() => {
    // 0 is the value before the first pull, so mounting alone starts no refresh.
    if (reloadKey > 0) void refresh();
  }, [reloadKey]);

  // `live` becomes `empty`, the kind to show when such a list has no rows; the other kinds go
  // through unchanged.
  const emptyKind: SurfaceKind = kind === 'live' ? 'empty' : kind;
  return { tasks, emptyKind, reload, reread };
}

/** Its id changes once the workspace has it, and when a sample becomes the user's own. */
function findTask(tasks: readonly TodayTask[], id: string): TodayTask | null {
  // The id from the opening is tried first, then the one it has now. Opened as `a` and since
  // renamed to `b`, the to-do is found by the second search. When both fail the result is null,
  // and the caller closes the sheet unless an edit is open.
  const now = todayTaskId(id);
  return tasks.find((task) => task.id === id) ?? tasks.find((task) => task.id === now) ?? null;
}

const styles = StyleSheet.create({ room: { gap: space.xl } });
