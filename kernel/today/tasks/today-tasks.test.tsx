/*
 * Renders the to-do room and checks what becomes of an edit when something happens around it: the
 * sheet is closed, the session expires, the to-do is deleted, or the new text is too long. Most
 * tests start from a helper that stores a to-do, opens it and types a new title without saving.
 * They then cause the event and look at the screen, the stored rows or the last toast.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { titleFromText } from '@/kernel/bff/workspace/title-from-text';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { expireSession } from '@/kernel/session/session-renewal';
import { taskRows } from '@/kernel/today/notebook/tasks/task-list';
import { appendTodayTask } from '@/kernel/today/notebook/tasks/task-store';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { TodayTasks } from './today-tasks';

const { common } = textsNow();
const { today } = textsNow(TODAY_TEXTS);

/** A to-do of Ana's, whose title is being changed. */
async function edit(title: string) {
  // The sign-in comes before the to-do is stored, so that it is written as this user's own.
  signInAs('ana');
  await appendTodayTask({ title: 'Rent', body: 'Pay it', tag: '' });
  const view = await renderInApp(<TodayTasks />);
  await act(settle);
  await fireEvent.press(screen.getByRole('button', { name: /^Rent/ }));
  await pass(300);
  await fireEvent.press(screen.getByText(today.todoEdit));
  // Leaves the form open and unsaved; the caller decides what happens next.
  await fireEvent.changeText(screen.getByDisplayValue('Rent'), title);
  return view;
}

test('a to-do that was closed while it was edited opens to be read', async () => {
  await edit('Rent for June');
  // More than one element may carry this label, and the first is pressed. `as never` is there for
  // the type, as an indexed entry can be undefined.
  await fireEvent.press(screen.getAllByLabelText(common.close)[0] as never);
  await pass(1000);
  await fireEvent.press(screen.getByRole('button', { name: /^Rent/ }));
  await pass(300);
  // The save button belongs to the form and the dispatch button to the reading view, so the pair
  // tells which of the two is open.
  expect(screen.queryByText(today.todoSaveEdit)).toBeNull();
  expect(screen.getByText(today.tovraneDispatch)).toBeOnTheScreen();
});

test.each([
  ['is back when they sign in again', 'ana', true],
  ['is nothing for another user', 'ben', false],
])('what somebody changed when their sign-in expired %s', async (_, user, isBack) => {
  const { unmount } = await edit('Rent for June');
  await act(async () => expireSession());
  // The new mount below starts without the state of the old one, so an edit that comes back must
  // have been kept outside the component.
  await unmount();
  await renderInApp(<TodayTasks />);
  // While nobody is signed in, the edit is not shown.
  expect(screen.queryByText(today.todoSaveEdit)).toBeNull();
  await act(async () => void signInAs(user));
  await pass(600);
  // The query gives null when nothing is found, so one line serves both rows of the table.
  expect(screen.queryByDisplayValue('Rent for June') !== null).toBe(isBack);
});

test('what somebody changes is kept though another tab deletes the to-do; its sheet closes', async () => {
  await edit('Rent for June');
  // Empties the stored list while the form is open, so that the save meets a to-do that is gone.
  await act(async () => void (await taskRows.change(() => [])));
  await fireEvent.press(screen.getByText(today.todoSaveEdit));
  await pass(1000);
  expect(lastToast()?.message).toBe(today.toastWrote);
  expect(await taskRows.load()).toContainEqual(expect.objectContaining({ title: 'Rent for June' }));
  await fireEvent.press(screen.getByRole('button', { name: /^Rent for June/ }));
  await pass(300);
  expect(screen.getByText(today.tovraneDispatch)).toBeOnTheScreen();
  // The second deletion comes while the to-do is merely being read. With no edit to protect, the
  // sheet closes.
  await act(async () => void (await taskRows.change(() => [])));
  await pass(1000);
  expect(screen.queryByText(today.tovraneDispatch)).toBeNull();
});

test('a to-do that is saved without a change stays deleted', async () => {
  // Types the title it already has, so the edit holds no change that would be worth bringing the
  // to-do back for.
  await edit('Rent');
  await act(async () => void (await taskRows.change(() => [])));
  await fireEvent.press(screen.getByText(today.todoSaveEdit));
  await pass(1000);
  expect(await taskRows.load()).not.toContainEqual(expect.objectContaining({ title: 'Rent' }));
  expect(screen.queryByText(today.todoSaveEdit)).toBeNull();
});

test('a to-do of another app, whose long text has made its title, is saved without a change', async () => {
  const body =
    'Tell the landlord about the rent, the heating and the bell that has been silent since May';
  // The title is made from the text with the app's own function. The form leaves such a title
  // blank, and the last check would fail if that blank were stored.
  const task = { id: 'wt_1', title: titleFromText(body).trim(), body, tag: '', done: false };
  signInAs('ana');
  await taskRows.change(() => [task]);
  await renderInApp(<TodayTasks />);
  await act(settle);
  await fireEvent.press(screen.getByRole('button', { name: /^Tell/ }));
  await pass(300);
  await fireEvent.press(screen.getByText(today.todoEdit));
  await fireEvent.press(screen.getByText(today.todoSaveEdit));
  await pass(1000);
  expect(await taskRows.load()).toEqual([task]);
});

test('a text that is too long for a to-do stays where it is, and the user hears why', async () => {
  // `Rent ` is 5 signs long, so 60 of them make 300, above the 256 that the toast names. The form
  // must still hold them all.
  await edit('Rent '.repeat(60));
  await fireEvent.press(screen.getByText(today.todoSaveEdit));
  expect(lastToast()?.message).toMatch('256');
  expect(screen.getByDisplayValue('Rent '.repeat(60))).toBeOnTheScreen();
});
