/*
 * Tests the feedback form's hook against a fake server, and the two pure functions that put form
 * and receipts into words. The hook tests drive it as the sheet does: they call its steps, and
 * rerender with visible false or true for closing and opening. Steps are read from result.current
 * each time, because each render makes new ones that close over that render's form.
 */
import { act } from '@testing-library/react-native';
import { FEEDBACK_PATH } from '@/kernel/bff/feedback/feedback-rules';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import { loadFeedbackDraft, saveFeedbackDraft } from './feedback-draft';
import { feedbackRefsText } from './feedback-refs-text';
import { EMPTY_FORM, formValues } from './form-values';
import { useFeedbackForm } from './use-feedback-form';

const WRITTEN = '2026-01-01T00:00:00.000Z';

async function openForm(userId: string) {
  const form = await renderHookInApp(
    ({ visible }: { visible: boolean }) => useFeedbackForm(visible, () => undefined),
    { userId, initialProps: { visible: true } },
  );
  // The form fills itself only after the stored draft has been read, so that has to settle before
  // a test goes on.
  await act(settle);
  return form;
}

test('a draft goes on where it was left, and keeps its time until its words change', async () => {
  const { result, rerender } = await openForm('lea');
  await act(async () => result.current.pickCategory('bug'));
  await act(async () => result.current.changeMessage('It stops'));
  await act(async () => result.current.close());
  await rerender({ visible: false });
  // The same words are saved again under a fixed past time, so that a time carried over can be
  // told from a new one.
  await act(async () => saveFeedbackDraft({ category: 'bug', message: 'It stops' }, WRITTEN));
  await act(settle);
  await rerender({ visible: true });
  expect(result.current.form).toMatchObject({ category: 'bug', message: 'It stops' });

  // Picking a category hands on the resumed draft's time, so it still reads WRITTEN.
  await act(async () => result.current.pickCategory('ux'));
  await act(settle);
  expect(await loadFeedbackDraft()).toMatchObject({ category: 'ux', at: WRITTEN });
  // New words clear resumed and are saved without a time, so the draft is dated anew.
  await act(async () => result.current.changeMessage('It stops here'));
  await act(settle);
  expect((await loadFeedbackDraft())?.at).not.toBe(WRITTEN);
  expect(result.current.form.resumed).toBeNull();
});

test('what fails after the form has closed stands in it again, ready for another try', async () => {
  const { result, rerender } = await openForm('mia');
  await act(async () => result.current.changeMessage('Darker nights'));
  // The server's answer is held back until refuse is called, which leaves room to close the form
  // while the message is on its way.
  let refuse: () => void = () => undefined;
  const refused = new Promise<void>((resolve) => {
    refuse = resolve;
  });
  server.responders.set(FEEDBACK_PATH, () => refused.then(() => ({ status: 500 })));
  // The promise is not awaited: it can't settle before refuse runs further down.
  await act(async () => void result.current.submit());
  await act(async () => result.current.close());
  await rerender({ visible: false });
  refuse();
  await act(settle);
  expect(toasts()).toEqual(['Your feedback wasn’t sent. It’s kept as a draft.']);
  // Opening fills the form from the draft only in phase 'rest', so the failed phase survives.
  await rerender({ visible: true });
  expect(result.current.form).toMatchObject({ message: 'Darker nights', phase: 'failed' });
});

// The 2010 characters are 10 over a limit of 2000. Too short a message is explained in the
// button's reading alone, while too long a one is a problem as well.
test.each([
  ['abc', 'rest', 'Send, At least 4 characters', null],
  ['abcd', 'rest', 'Send', null],
  ['x'.repeat(2010), 'rest', 'Send, Over the limit by 10', 'Over the limit by 10'],
  ['abcd', 'sending', 'Sending…', null],
  ['abcd', 'failed', 'Retry', 'It didn’t go through. Your text is still here.'],
] as const)('the button says why it is off', (message, phase, reading, problem) => {
  const words = { texts: FEEDBACK_TEXTS.english, retry: 'Retry' };
  expect(formValues({ ...EMPTY_FORM, message, phase }, words)).toMatchObject({ reading, problem });
});

test('references are copied with their days, one a line', () => {
  const receipts = [
    { reference: 'FB-2', at: WRITTEN },
    { reference: 'FB-1', at: '' },
  ];
  // An empty time doesn't match the day pattern, so FB-1 stands without the dot and the day.
  expect(feedbackRefsText(receipts)).toBe('FB-2 · 2026-01-01\nFB-1');
});
