/*
 * Puts questions through `askUser` and answers them on the sheet that `UserQuestionHost` draws, or
 * ends them by an account change, an abort or a cleared stage. The queue, the current question and
 * the pause timer live in the module, so they outlast a test: each test settles all that it asked.
 * The waits are chosen around the 260 ms pause between questions and the 700 ms before an uncalled
 * one takes a yes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { clearStage, leaveStage, takeStage } from '@/kernel/stage/stage';
import { pass, renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { askUser, UserQuestionHost } from './ask-user';

const answers = [
  { label: 'Leave', value: 'leave' },
  { label: 'Stay', value: 'stay' },
];

/** The host hears of it at once. */
async function ask(question: Parameters<typeof askUser<string>>[0]) {
  let answer: Promise<string | null> = Promise.resolve(null);
  await act(async () => {
    answer = askUser(question);
  });
  // Wrapped in an object, because an async function that returned the bare promise would wait for
  // the answer itself, and `await ask(...)` would hang.
  return { answer };
}

test('questions come one after the other, each answered for itself', async () => {
  await renderInApp(<UserQuestionHost />);
  const first = await ask({ title: 'Leave?', body: 'Your text is lost.', answers });
  const second = await ask({ title: 'Sure?', answers });
  await pass(400);
  expect(screen.queryByText('Sure?')).toBeNull();
  await fireEvent.press(screen.getByText('Leave'));
  expect(await first.answer).toBe('leave');

  // 100 is within the pause, so no question is current. Pressing the old answer can only settle
  // the first promise again, which changes nothing, and the second question still waits.
  await pass(100);
  // Its words stay while it slides out, and take no answer for the next one.
  expect(screen.getByText('Your text is lost.')).toBeTruthy();
  await fireEvent.press(screen.getByText('Leave'));
  await pass(600);
  await fireEvent.press(screen.getByText('Stay'));
  expect(await second.answer).toBe('stay');
  await pass(400);
  expect(screen.queryByText('Sure?')).toBeNull();
});

test('a question ends with the screen, and when whoever asked takes it back', async () => {
  await renderInApp(<UserQuestionHost />);
  const left = await ask({ title: 'Leave?', answers });
  const page = new AbortController();
  // Both share one signal. When it aborts, one is on the screen and the other still waits, so both
  // ways of taking a question back are covered.
  const withdrawn = [1, 2].map(() => askUser({ title: 'Again?', answers, until: page.signal }));
  await pass(400);
  await act(async () => clearStage());
  expect(await left.answer).toBeNull();
  await pass(600);
  expect(screen.getByText('Again?')).toBeTruthy();
  await act(async () => page.abort());
  expect(await Promise.all(withdrawn)).toEqual([null, null]);
  await pass(600);
  expect(screen.queryByText('Again?')).toBeNull();
});

test('who signs in goes on with a question, and the next account is not asked it', async () => {
  await renderInApp(<UserQuestionHost />);
  const questions = [
    await ask({ title: 'Delete it?', answers }),
    await ask({ title: 'Sure?', answers }),
  ];
  await act(async () => signInAs('ana'));
  await pass(400);
  expect(screen.getByText('Delete it?')).toBeTruthy();
  await act(async () => signInAs('ben'));
  expect(await Promise.all(questions.map(({ answer }) => answer))).toEqual([null, null]);
  await pass(600);
});

test('a yes to what a page has brought up counts once it can have been read', async () => {
  await renderInApp(<UserQuestionHost />);
  const yesAndNo = [{ label: 'Allow', value: 'yes', look: 'primary' as const }, ...answers];
  const { answer } = await ask({ title: 'Use credits?', answers: yesAndNo, isUncalled: true });
  let given: string | null = null;
  // Noted by a callback, since awaiting the answer here would block until there is one.
  void answer.then((value) => {
    given = value;
  });
  // At 300 the button is still disabled and the press is lost; 600 more make 900, past the 700 it
  // needs.
  await pass(300);
  await fireEvent.press(screen.getByText('Allow'));
  await pass(600);
  expect(given).toBeNull();
  await fireEvent.press(screen.getByText('Allow'));
  expect(await answer).toBe('yes');
  await pass(600);
});

test('what a stranger asks waits for the sheet in front to close, and for nobody who has left', async () => {
  await renderInApp(<UserQuestionHost />);
  await act(async () => takeStage('checkout', () => undefined));
  let isThere = true;
  const strange = { answers, isUncalled: true, fitsNow: () => isThere };
  await ask({ title: 'Orvanta', ...strange });
  const second = await ask({ title: 'Card number?', ...strange });
  // The stage is taken, so the search for the next question skips the two uncalled ones, and this
  // one goes first though it was asked last.
  const ours = await ask({ title: 'Pay?', answers });
  await pass(1000);
  expect(screen.queryByText('Orvanta')).toBeNull();
  await fireEvent.press(screen.getByText('Stay'));
  expect(await ours.answer).toBe('stay');
  await pass(1000);
  expect(screen.queryByText('Orvanta')).toBeNull();
  await act(async () => leaveStage('checkout'));
  await pass(1000);
  expect(screen.getByText('Orvanta')).toBeTruthy();
  // `fitsNow` is asked again when the next turn comes, so the second question resolves to null
  // without having been shown.
  isThere = false;
  await act(async () => clearStage());
  await pass(1000);
  expect(await second.answer).toBeNull();
  expect(screen.queryByText('Card number?')).toBeNull();
});
