/*
 * Checks two rules about what carries over: a seed is sent once even when the account changes, and
 * a host that closes a controlled embed clears what it was opened with.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { useAssistantEmbedState } from '@/kernel/assistant/embed/providers/embed-state';
import { AssistantHostProviders } from '@/kernel/assistant/embed/providers/host-providers';
import type { ChatMessage, ChatResult } from '@/kernel/bff/chat/chat-result';
import { settle } from '@/testing/settle';
import { KitWorkbench } from './assistant-workbench';

test('a seed that one account has asked is not asked again by the next', async () => {
  const send = jest.fn(
    async (_: readonly ChatMessage[]): Promise<ChatResult> => ({
      ok: true,
      text: 'Hi',
      model: 'm',
    }),
  );
  // Builds the same tree for each step, so a rerender updates the mounted workbench. With a fresh
  // mount the memory of the sent seed would be lost, and the test would prove nothing.
  const opened = (identityKey: string, seed: string) => (
    <AssistantHostProviders locale="en" identityKey={identityKey} port={{ send }}>
      <KitWorkbench seed={seed} autoSend />
    </AssistantHostProviders>
  );
  const { rerender } = await render(opened('shop:ana', 'Plan a trip'));
  await act(settle);
  expect(send).toHaveBeenCalledTimes(1);
  // The new identity remounts the inner view with an unchanged seed, and the count has to stay at
  // 1.
  await rerender(opened('shop:ben', 'Plan a trip'));
  await act(settle);
  expect(send).toHaveBeenCalledTimes(1);
  // A different seed must still go out, which shows that the memory blocks the repeated text and
  // not the second account as such.
  await rerender(opened('shop:ben', 'Cook for six'));
  await act(settle);
  expect(send.mock.lastCall?.[0].at(-1)?.content).toBe('Cook for six');
});

test('what an embed was opened with is gone once its host has closed it', async () => {
  const { result, rerender } = await renderHook(
    ({ open }: { open: boolean }) => useAssistantEmbedState({ open }),
    { initialProps: { open: false } },
  );
  // Asking while open is still false: the host has the last word on opening, so the question must
  // wait until open turns true.
  await act(async () => result.current.ask('Why?', { title: 'Shop' }));
  await rerender({ open: true });
  expect([result.current.seed, result.current.pendingSend]).toEqual(['Why?', 'Why?']);
  await rerender({ open: false });
  expect([result.current.seed, result.current.context]).toEqual(['', null]);
});
