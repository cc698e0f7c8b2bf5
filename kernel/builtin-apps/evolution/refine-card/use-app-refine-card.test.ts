/*
 * Drives the card's hook through a rendered host with a fake balance endpoint, and watches what
 * reaches the owner: the draft text, the toasts and the two callbacks. Each card is opened under a
 * user id of its own, and the balance given there decides which way a submit takes. The expected
 * toast lists are exact, so their order is part of what is checked. The last test leaves the
 * wallet aside and follows the stored record when the app id changes.
 */
import { act } from '@testing-library/react-native';
import { saveEvolvedAppHtml } from '@/kernel/builtin-apps/evolution/evolved-app-store';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { server } from '@/testing/fake-server';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import { useAppRefineCard } from './use-app-refine-card';

const BALANCE_PATH = '/api/v1/lumekit/credits/balance';

/**
 * Null credits make the endpoint answer with status 500, which leaves the balance unknown instead
 * of zero.
 */
async function openCard(credits: number | null, userId: string) {
  server.answer(BALANCE_PATH, { balance: credits }, credits === null ? 500 : 200);
  const port = { onSend: jest.fn(), onClose: jest.fn() };
  const view = await renderHookInApp(
    ({ appId }: { appId: string }) => useAppRefineCard({ appId, appTitle: '', ...port }),
    { userId, initialProps: { appId: 'daraz_a' } },
  );
  // The balance and the stored record arrive asynchronously. Without this wait the checks would
  // see the hook before either is there.
  await act(settle);
  // The card is handed out as a function because every render makes a new state object; a value
  // taken once would keep the old text and the old handlers.
  return { ...view, ...port, card: () => view.result.current };
}

test('a tag becomes a wish, joins what is written, and never comes twice', async () => {
  const { card } = await openCard(50, 'tags');
  // The third tag is already contained in the draft, so the text stays as it was. Selecting an
  // option afterwards replaces the whole draft instead of joining it.
  await act(() => card().handleAddTag('AI tips'));
  expect(card().inputText).toBe('Add: AI tips');
  await act(() => card().handleAddTag('csv file'));
  await act(() => card().handleAddTag('AI tips'));
  expect(card().inputText).toBe('Add: AI tips, csv file');
  await act(() => card().handleSelectOption('A fresh, modern look'));
  expect(card().inputText).toBe('A fresh, modern look');
});

test('credits that are too few are told at once, unknown ones by the order, which leaves the card open', async () => {
  // 9 is below the cost of 10, so the hook itself stops the submit and fills both figures into the
  // message.
  const poor = await openCard(9, 'poor');
  expect(poor.card().isComputeLow).toBe(true);
  await act(() => poor.card().handleSubmit());
  expect(toasts()).toEqual(['Not enough credits: this takes 10, you have 9']);
  await poor.unmount();

  // With a null balance the hook lets the submit through, and the message comes from the refused
  // order.
  const unknown = await openCard(null, 'unknown');
  expect(unknown.card()).toMatchObject({ computeBalance: null, isComputeLow: false });
  await act(() => unknown.card().handleSubmit());
  expect(toasts().at(-1)).toBe('Not enough credits — top up, or check in to get some');
  expect(unknown.onClose).not.toHaveBeenCalled();
});

test('without a word the default wish is built in, told and the card closed; a fault ends as a toast', async () => {
  const { card, onSend, onClose } = await openCard(30, 'rich');
  await act(() => card().handleSubmit());
  expect(onSend.mock.calls).toEqual([[expect.stringContaining('a modern look and AI tips')]]);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(card().evolvedRecord?.version).toBe(1);
  expect(toasts()).toEqual(['10 credits used', 'Your app has been improved']);

  // One throw from the wallet sends the second submit into the hook's catch: a single toast joins
  // the two above, and the card can be used again.
  jest.spyOn(walletStore, 'deductCompute').mockImplementationOnce(() => {
    throw new Error('fault');
  });
  await act(() => card().handleSubmit('add a chart'));
  expect(toasts()).toHaveLength(3);
  expect(card().submitting).toBe(false);
});

test('a wish that is only noted costs nothing, and what can be had is told', async () => {
  const { card, onSend, onClose } = await openCard(5, 'dreamer');
  // This wish costs 0, so a balance of 5 doesn't stop it although it is below 10.
  await act(() => card().handleSubmit('say hello'));
  expect(toasts()).toEqual([expect.stringMatching(/free of charge.*Trend chart, Export/)]);
  expect([card().computeBalance, onSend.mock.calls, onClose.mock.calls]).toEqual([5, [], []]);
});

test('the record is that of the app which is asked for', async () => {
  await saveEvolvedAppHtml('daraz_b', '<p>b</p>', 'a chart');
  const { card, rerender } = await openCard(30, 'reader');
  await rerender({ appId: 'daraz_b' });
  await act(settle);
  expect(card().evolvedRecord?.appId).toBe('daraz_b');
  // There is no wait here on purpose: the record still held belongs to daraz_b, and the hook must
  // hide it in the very render that asks for another app.
  await rerender({ appId: 'daraz_none' });
  expect(card().evolvedRecord).toBeNull();
});
