/*
 * Runs the hook against a fake server that gives the same two ideas to each request, and draws
 * twice.
 */
import { act } from '@testing-library/react-native';
import { SPARKS_PATH } from '@/kernel/bff/sparks/sparks-api';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useHeldSpark } from './use-held-spark';

const idea = (id: string) => ({ id, title: `Idea ${id}`, prompt: 'Make it', tone: 'cyan' });

test('an idea stays until there is another, and the user hears when there is none', async () => {
  const onNone = jest.fn();
  server.answer(SPARKS_PATH, { ok: true, data: { sparks: [idea('a'), idea('b')] } });
  const { result } = await renderHookInApp(() => useHeldSpark({ scenario: 'alchemy', onNone }));
  // The id is read from `result.current` only after the wait, since a draw that has to ask the
  // platform sets the idea later.
  const draw = async () => {
    await act(() => result.current.draw());
    await pass(3000);
    return result.current.spark?.id;
  };
  expect(await draw()).toBe('b');
  expect(onNone).not.toHaveBeenCalled();
  // The platform only sends an idea that was shown before.
  expect(await draw()).toBe('b');
  // One call over both draws: the second found nothing new and left 'b' held.
  expect(onNone).toHaveBeenCalledTimes(1);
});
