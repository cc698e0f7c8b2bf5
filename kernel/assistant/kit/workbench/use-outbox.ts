import { use, useEffect, useEffectEvent, useState } from 'react';
import { AssistantEmbedContext } from '@/kernel/assistant/kit/providers/embed-state';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import { readSeed } from '@/kernel/assistant/lines/line-makers';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';

interface OutboxOptions {
  seed: unknown;
  autoSend: boolean;
  /** A turn may begin. */
  isFree: boolean;
  send: (text: string) => void;
  onDraft: (text: string) => void;
}

/**
 * Texts that come from outside the composer. Each goes out once, as soon as a turn may begin; a seed that is not to be
 * sent goes into the composer. Gives the text that waits.
 */
export function useOutbox({ seed: given, autoSend, isFree, send, onDraft }: OutboxOptions): string {
  const embed = use(AssistantEmbedContext);
  const { subscribeSend } = useAssistantRuntime();
  // Cells and not states: it must be known at once that a text was taken.
  const [queue] = useState(() => createCell<readonly string[]>([]));
  const [taken] = useState(() => createCell(''));
  const [heard] = useState(() => createCell(''));
  const waiting = useValue(queue);
  const seed = readSeed(given);
  const asked = embed?.pendingSend ?? '';
  const draft = embed?.pendingDraft ?? '';
  const enqueue = (text: string) => queue.set([...queue.get(), text]);

  const takeSeed = useEffectEvent(() => {
    if (seed === taken.get()) return;
    taken.set(seed);
    // What was asked of the embed is its seed as well.
    if (seed === '' || seed === asked) return;
    if (autoSend) enqueue(seed);
    else onDraft(seed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new seed counts
  useEffect(() => takeSeed(), [seed]);

  const takeDraft = useEffectEvent(() => {
    if (draft === '') return;
    onDraft(draft);
    embed?.setDraft('');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new draft counts
  useEffect(() => takeDraft(), [draft]);

  const hear = useEffectEvent((text: string) => {
    if (text.trim()) enqueue(text.trim());
  });
  useEffect(() => subscribeSend?.((text) => hear(text)), [subscribeSend]);

  const takeAsked = useEffectEvent(() => {
    if (asked === heard.get()) return;
    heard.set(asked);
    if (asked === '') return;
    enqueue(asked);
    embed?.send('');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new question counts
  useEffect(() => takeAsked(), [asked]);

  const sendNext = useEffectEvent(() => {
    const [text, ...rest] = queue.get();
    if (text === undefined || !isFree) return;
    queue.set(rest);
    send(text);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one more may wait, and may go out
  useEffect(() => sendNext(), [waiting, isFree]);

  return waiting[0] ?? '';
}
