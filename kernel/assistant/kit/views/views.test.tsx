/*
 * Renders the bubbles and cards of the kit with English copy and checks what people see, hear and
 * send. Host callbacks are mocks whose results steer each case: refused, failed or accepted. The
 * last table needs no rendering and checks the spoken form of a past turn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import { AssistantI18nProvider } from '@/kernel/assistant/kit/providers/copy';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { enAssistantCopy } from '@/kernel/assistant/kit/texts/en';
import { type AssistantToastItem, sharedToastBus } from '@/kernel/assistant/kit/ui/toast-bus';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { AssistantBubble } from './assistant-bubble';
import { AssistantAudioCard } from './audio-card';
import { AssistantContextBanner } from './context-banner';
import { KitFeedbackSection } from './feedback-section';
import { assistantHistoryWords, historyRowSpoken } from './history-words';
import { AssistantPrincipleCard } from './principle-card';

const inEnglish = {
  wrapper: ({ children }: { children: React.ReactNode }) => (
    <AssistantI18nProvider copy={enAssistantCopy}>{children}</AssistantI18nProvider>
  ),
};

/**
 * Cases spread their own fields over this line, so a case names only what matters to it.
 */
const LINE: AssistantLine = { id: 'a-1', role: 'assistant', kind: 'text', text: 'Hi', stamp: '' };

const BLOCKS: AssistantLine['blocks'] = [{ type: 'card', title: 'Trip', summary: 'Three days' }];

// The fourth case hands in an empty list of principles and must show the line's own text, not the
// built-in list. The fifth has JSON as its text and must show the words of its card.
test.each<[Partial<AssistantLine>, object, string]>([
  [{ kind: 'notice', id: 'notif-3' }, {}, enAssistantCopy.assistant.notifThreeBody],
  [{ kind: 'notice', text: 'Your invoice is ready' }, {}, 'Your invoice is ready'],
  [{ kind: 'principles' }, {}, enAssistantCopy.assistant.principleOne],
  [{ kind: 'principles' }, { principleItems: [] }, 'Hi'],
  [{ text: JSON.stringify({ blocks: BLOCKS }), blocks: BLOCKS }, {}, 'Trip · Three days'],
])('a reply %j shows what belongs to it', async (line, inputs, expected) => {
  await render(<AssistantBubble line={{ ...LINE, ...line }} {...inputs} />, inEnglish);
  expect(screen.getByText(expected)).toBeVisible();
});

// The notice gets no press label from its bubble, so its button is named by what the host drew:
// "Fresh news". The text reply keeps its label made from the line, without Markdown signs,
// although the host draws that one too.
test('a reply is read in plain words, and a notice as its host draws it', async () => {
  const renderContent = () => <Text>Fresh news</Text>;
  await render(
    <AssistantSlotsProvider slots={{ renderContent }}>
      <AssistantBubble line={{ ...LINE, text: '## Ways\n**Train**' }} onPreview={jest.fn()} />
      <AssistantBubble line={{ ...LINE, kind: 'notice' }} onPreview={jest.fn()} />
    </AssistantSlotsProvider>,
    inEnglish,
  );
  expect(screen.getByLabelText('Ways\nTrain')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Fresh news' })).toBeOnTheScreen();
});

const PRINCIPLES = [
  { id: 'a', num: '01', title: 'Ask', body: 'One sentence' },
  { id: 'b', num: '02', title: 'Look', body: 'At once' },
];

// A save that ends with undefined is neither success nor failure, and no toast may follow.
test.each([
  [true, 'Saved into Today'],
  [false, 'That note has not landed yet — try again in a moment'],
  [undefined, null],
])('a note whose saving ends with %s is followed by the toast %s', async (outcome, message) => {
  const toasts: AssistantToastItem[] = [];
  // The bus is shared, so the subscription has to be ended after the check.
  const stop = sharedToastBus().subscribe((toast) => toasts.push(toast));
  const save = jest.fn(async () => outcome);
  await render(
    <AssistantPrincipleCard title="Ours" items={PRINCIPLES} onSaveNote={save} />,
    inEnglish,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Save note' }));
  // Lets the promise of the save settle, since the toast comes only after it.
  await act(async () => {});
  expect(save).toHaveBeenCalledWith('01. Ask：One sentence\n02. Look：At once');
  expect(toasts.map((toast) => toast.message)).toEqual(message ? [message] : []);
  stop();
});

test('a suggested question that was refused stays on offer', async () => {
  const onSend = jest.fn(() => false);
  // The spaces around the prompt must be gone both from the button's name and from what is sent.
  const context = { title: 'Notes', prompts: [' Sum up '] };
  const { rerender } = await render(<AssistantContextBanner context={context} onSend={onSend} />);
  // Looks the button up anew at each call and throws if it is missing, so the second call also
  // proves that the refused question is still there.
  const ask = () => fireEvent.press(screen.getByRole('button', { name: 'Sum up' }));
  await ask();
  expect(onSend).toHaveBeenCalledWith('Sum up');
  onSend.mockReturnValue(true);
  jest.advanceTimersByTime(1000);
  await ask();
  await rerender(<AssistantContextBanner context={{ title: 'Other' }} onSend={onSend} />);
  // Once a question was accepted, the banner stays away even when another context is handed in.
  expect(screen.queryByText('Other')).toBeNull();
});

test('a briefing plays as long as its host says, and has no button without a sound', async () => {
  const onPlay = jest.fn();
  const { rerender } = await render(
    <AssistantAudioCard onPlay={onPlay} playing={false} />,
    inEnglish,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Play audio briefing' }));
  // The callback gets the state that is wanted, not the present one: true while paused, false
  // while playing. The label changes with the host's prop.
  expect(onPlay).toHaveBeenLastCalledWith(true);
  await rerender(<AssistantAudioCard onPlay={onPlay} playing />);
  await fireEvent.press(screen.getByRole('button', { name: 'Pause audio briefing' }));
  expect(onPlay).toHaveBeenLastCalledWith(false);
  await rerender(<AssistantAudioCard />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('feedback that did not get through stays in the field; the next try empties it', async () => {
  // Only the first call fails; each later one succeeds.
  const submit = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(true);
  const onDraftChange = jest.fn();
  await render(
    <KitFeedbackSection onSubmitFeedback={submit} onDraftChange={onDraftChange} />,
    inEnglish,
  );
  const field = screen.getByLabelText('Share feedback');
  const send = async () => {
    jest.advanceTimersByTime(1000);
    await fireEvent.press(screen.getByRole('button', { name: 'Send feedback' }));
  };
  await fireEvent.changeText(field, '  ');
  await send();
  // Two spaces count as no feedback.
  expect(submit).not.toHaveBeenCalled();

  await fireEvent.changeText(field, ' Larger letters ');
  await send();
  expect(submit).toHaveBeenCalledWith({ text: 'Larger letters', category: 'experience' });
  expect(screen.getByText(enAssistantCopy.assistant.feedbackRetry)).toBeVisible();
  // What is sent is trimmed, but the field keeps the text as it was typed, spaces included.
  expect(field).toHaveDisplayValue(' Larger letters ');

  // Nothing is typed in between: the text that was kept goes out again.
  await send();
  expect(screen.getByText('Received — thank you')).toBeVisible();
  expect(field).toHaveDisplayValue('');
  // The host hears of the emptied draft too, and the category outlives the sending.
  expect(onDraftChange).toHaveBeenLastCalledWith({ text: '', category: 'experience' });
});

// For a user's line the title is spoken as the request and the snippet as the reply. In the second
// case the snippet equals the title and the stamp is empty, so "Lisbon" is said once and no
// separator is left over.
test.each<[Partial<AssistantHistoryRow>, string]>([
  [
    { line: { ...LINE, role: 'user' }, snippet: 'Take the tram' },
    'IM chat · Request · Lisbon · Assistant reply · Take the tram · 14:02',
  ],
  [{ snippet: 'Lisbon', stamp: '' }, 'IM chat · Lisbon'],
])('a past turn %j is spoken as "%s"', (row, spoken) => {
  const words = assistantHistoryWords(enAssistantCopy);
  const turn = {
    thread: 'chat',
    line: LINE,
    title: 'Lisbon',
    snippet: '',
    stamp: '14:02',
  } as const;
  expect(historyRowSpoken(words, { ...turn, ...row })).toBe(spoken);
});
