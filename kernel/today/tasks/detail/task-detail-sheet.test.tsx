/*
 * Checks that the detail sheet forgets its editing state when it closes, by opening, closing and
 * opening the same to-do in one mounted tree.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { textsNow } from '@/kernel/i18n/texts';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import type { TaskActions } from '@/kernel/today/tasks/use-task-actions';
import { renderInApp } from '@/testing/render-in-app';
import { TodayTaskDetailSheet } from './task-detail-sheet';

const { today } = textsNow();
const task: TodayTask = { id: 'wt_1', title: 'Rent', body: 'Pay it', tag: '', done: false };
/**
 * The id and the task come and go together. The actions can be empty because the test stops at
 * opening the editor and saves nothing.
 */
const sheet = (openId: string | null) => (
  <TodayTaskDetailSheet
    openId={openId}
    task={openId ? task : null}
    actions={{} as TaskActions}
    onClose={() => {}}
  />
);

test('a to-do that was closed while it was edited opens to be read', async () => {
  const { rerender } = await renderInApp(sheet('wt_1'));
  await fireEvent.press(screen.getByLabelText(today.todoEdit));
  expect(screen.getByText(today.todoSaveEdit)).toBeOnTheScreen();
  // Rerendering keeps the component mounted, so state left over from the edit would still be
  // there. A fresh render would hide that.
  await rerender(sheet(null));
  await rerender(sheet('wt_1'));
  // `queryByText` returns null for a missing text, where `getByText` would throw.
  expect(screen.queryByText(today.todoSaveEdit)).toBeNull();
  expect(screen.getByText(today.tovraneDispatch)).toBeOnTheScreen();
});
