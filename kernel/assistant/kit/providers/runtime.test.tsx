/*
 * Checks what views read below the runtime, model and copy providers, and what they meet without
 * them. A missing runtime throws, whereas missing texts fall back to a default, so the two are
 * tested in different ways. The hooks run inside wrappers that stand for a host.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { act } from 'react';
import { setChatModels } from '@/kernel/assistant/kit/data/chat-models';
import { enAssistantCopy } from '@/kernel/assistant/kit/texts/en';
import { zhAssistantCopy } from '@/kernel/assistant/kit/texts/zh';
import { useChatModels } from './chat-models';
import { AssistantI18nProvider, useAssistantCopy, useHasAssistantCopy } from './copy';
import { AssistantRuntimeProvider, useAssistantRuntime, useHasAssistantRuntime } from './runtime';

const port = { send: jest.fn() };

test('a host that brings only a port finds everything else set', async () => {
  const { result } = await renderHook(useAssistantRuntime, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AssistantRuntimeProvider port={port}>{children}</AssistantRuntimeProvider>
    ),
  });
  // These two are functions, so they are called to see what they do instead of being matched with
  // the plain values.
  const { persist, systemPrompt, ...runtime } = result.current;
  expect(runtime).toMatchObject({ port, locale: 'zh', identityKey: 'default', knownAppId: null });
  expect(await persist.load()).toBeNull();
  expect(systemPrompt('en', 'chat')).not.toBe(systemPrompt('en', 'swarm'));
});

test('a view without a runtime stops, and says what to do', async () => {
  const { result } = await renderHook(useHasAssistantRuntime);
  expect(result.current).toBe(false);
  await expect(async () => renderHook(useAssistantRuntime)).rejects.toThrow(
    '[assistant-ui] Missing',
  );
});

test('the models to choose from are the host’s, or else the app’s as they change', async () => {
  const own = [{ id: 'own', kind: 'general' as const }];
  // The wrapper reads this variable at each render, so setting it and drawing again acts as a host
  // that brings its list late.
  let models: typeof own | undefined;
  const { result, rerender } = await renderHook(useChatModels, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AssistantRuntimeProvider models={models}>{children}</AssistantRuntimeProvider>
    ),
  });
  expect(result.current).toMatchObject([{ id: 'deepseek-chat' }]);
  const shared = [{ id: 'shared', kind: 'reasoning' }];
  // Goes to the app's own store and past the provider: the hook must draw again through its
  // subscription, with no rerender from outside.
  await act(async () => void setChatModels(shared));
  expect(result.current).toEqual(shared);
  models = own;
  await rerender({});
  // The provider's store was made without a list, so this passes only once its effect has put the
  // late one in.
  expect(result.current).toEqual(own);
});

test('a host’s texts lie over those around them, key by key', async () => {
  const read = () => [useHasAssistantCopy(), useAssistantCopy()];
  expect((await renderHook(read)).result.current).toEqual([false, zhAssistantCopy]);
  // Holds two things that must leave no trace: an undefined text, which may not hide the one
  // around it, and a section the copy tree does not know.
  const copy = { assistant: { title: 'Kit', subtitle: undefined }, other: { title: 'x' } };
  const { result } = await renderHook(read, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AssistantI18nProvider copy={enAssistantCopy}>
        <AssistantI18nProvider copy={copy}>
          <AssistantI18nProvider>{children}</AssistantI18nProvider>
        </AssistantI18nProvider>
      </AssistantI18nProvider>
    ),
  });
  const assistant = { ...enAssistantCopy.assistant, title: 'Kit' };
  // The innermost provider has no copy and must pass on the merged texts as they are.
  expect(result.current).toEqual([true, { ...enAssistantCopy, assistant }]);
});
