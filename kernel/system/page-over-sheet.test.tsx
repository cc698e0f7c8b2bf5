/*
 * Checks that a page can't put anything over a sheet that is already up. The stage holds one
 * occupant at a time, and the tests fill it with a sign-in sheet or clear it, then watch what a
 * page's request does. The run is rendered with the real question host, so questions appear as
 * buttons that a test can press.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { noteRunTouch, useRunInFront } from '@/kernel/apps/run-in-front';
import { clearStage, leaveStage, stageOccupant, takeStage } from '@/kernel/stage/stage';
import { UserQuestionHost } from '@/kernel/ui/modals/ask-user';
import { openPage } from '@/testing/fake-page';
import { pass, renderInApp } from '@/testing/render-in-app';

const REFUSED = { ok: false, reason: 'permission_denied' };

/**
 * Puts app_a in front for as long as it is mounted, and gives its questions a place to appear.
 */
function Run() {
  useRunInFront('app_a');
  return <UserQuestionHost />;
}

const press = async (label: string) => {
  // A question that a stranger brings up takes no answer before it can have been seen.
  await pass(1000);
  await fireEvent.press(screen.getByRole('button', { name: label }));
};

let page: ReturnType<typeof openPage>;

beforeEach(async () => {
  // The stage is shared by all tests here, so an occupant left by one would block the next.
  clearStage();
  await renderInApp(<Run />, { userId: 'ana' });
  page = openPage('app_a', false);
});

afterEach(async () => {
  // The pause after a question.
  await pass(1000);
  page.leave();
});

test.each([
  ['system.ai.open', {}],
  ['system.ai.ask', { prompt: 'Hello' }],
  ['system.browser.open', { url: 'https://memo-help.example/' }],
  ['system.share.open', { title: 'Memo' }],
  ['system.phone.call', { number: '1' }],
  ['host.app.open', { appId: 'app_b' }],
])('%s leaves the sheet over the page where it is', async (id, payload) => {
  // With a touch noted, a refusal can't be put down to the user not having worked the page.
  noteRunTouch('app_a');
  takeStage('sign-in', () => undefined);
  expect(await page.ask(id, payload)).toMatchObject({ ok: false });
  expect(stageOccupant()).toBe('sign-in');
});

test('what a page says itself waits for the sheet to close', async () => {
  takeStage('sign-in', () => undefined);
  // Not awaited yet: the answer comes only after the sheet has gone and the button is pressed.
  const said = page.ask('system.ui.alert', { title: 'Time is up', confirmText: 'Fine' });
  await pass(1000);
  expect(screen.queryByText('Time is up')).toBeNull();
  await act(async () => leaveStage('sign-in'));
  await press('Fine');
  expect(await said).toEqual({ ok: true, action: 'confirm' });
});

test('with nothing in front it comes, and right after the page’s own questions too', async () => {
  expect(await page.ask('system.ai.open')).toEqual({ ok: true });
  expect(await page.ask('system.ai.open')).toEqual(REFUSED);
  await act(async () => clearStage());

  const asked = page.ask('system.ui.alert', { showCancel: true, confirmText: 'Help me' });
  // Chained before the press, so that the request follows the answer without a pause.
  const opened = asked.then(() => page.ask('system.ai.open'));
  await press('Help me');
  expect(await opened).toEqual({ ok: true });
  await act(async () => clearStage());

  const sent = page.ask('system.ai.ask', { prompt: 'Hello' });
  await press('Allow');
  expect(await sent).toEqual({ ok: true });
});
