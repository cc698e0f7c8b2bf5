import { use, useEffect, useEffectEvent, useState } from 'react';
import { AssistantEmbedContext } from '@/kernel/assistant/embed/providers/embed-state';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import { readSeed } from '@/kernel/assistant/lines/line-makers';
import { type Cell, createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';

interface OutboxOptions {
  seed: unknown;
  /**
   * The last initial text that was sent. It is stored outside of the workbench, so that it isn't sent again when
   * another account signs in.
   */
  sentSeed: Cell<string>;
  autoSend: boolean;
  /** A turn may begin. */
  isFree: boolean;
  /** Sends it into the chat. */
  onAsk: (text: string) => void;
  /** Sends it as if it had been typed. */
  onSend: (text: string) => void;
  /** What is handed over unsent. */
  onSeed: (text: string) => void;
  onDraft: (text: string) => void;
}

interface Waiting {
  text: string;
  /** The host sends this text as if the user had typed it, whichever tool is open. */
  isTyped: boolean;
}

/**
 * Handles texts that come from outside of the composer. Each is sent once, as soon as no other turn is running. An
 * initial text that should not be sent is put into the composer. Returns the text that is waiting to be sent.
 */
export function useOutbox({
  seed: given,
  sentSeed,
  autoSend,
  isFree,
  onAsk,
  onSend,
  onSeed,
  onDraft,
}: OutboxOptions): string {
  const embed = use(AssistantEmbedContext);
  const { subscribeSend } = useAssistantRuntime();
  // Cells and not states: it must be known at once that a text was taken.
  const [queue] = useState(() => createCell<readonly Waiting[]>([]));
  const [taken] = useState(() => createCell(sentSeed.get()));
  const [heard] = useState(() => createCell(''));
  const waiting = useValue(queue);
  const seed = readSeed(given);
  const asked = embed?.pendingSend ?? '';
  const draft = embed?.pendingDraft ?? '';
  const enqueue = (text: string, isTyped = false) => queue.set([...queue.get(), { text, isTyped }]);

  const takeSeed = useEffectEvent(() => {
    if (seed === taken.get()) return;
    taken.set(seed);
    sentSeed.set('');
    // A question from `ask` arrives as the initial text too, and must not be sent twice.
    if (seed === '' || seed === asked) return;
    if (autoSend) enqueue(seed);
    else onSeed(seed);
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
    if (text.trim()) enqueue(text.trim(), true);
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
    const [next, ...rest] = queue.get();
    if (!next || !isFree) return;
    queue.set(rest);
    if (next.text === seed) sentSeed.set(seed);
    if (next.isTyped) onSend(next.text);
    else onAsk(next.text);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one more may wait, and may go out
  useEffect(() => sendNext(), [waiting, isFree]);

  return waiting[0]?.isTyped === false ? waiting[0].text : '';
}
