import { useEffect, useEffectEvent, useState } from 'react';
import type { UnansweredTurn } from '@/kernel/assistant/chat/turn-state';
import type { TurnStart } from '@/kernel/assistant/chat/turns';
import { openOfferedApp } from '@/kernel/assistant/im/open-offered-app';
import { localReplyLine, nextLineTime, readSeed } from '@/kernel/assistant/lines/line-makers';
import { changeThread, threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { textsNow } from '@/kernel/i18n/texts';
import { useDraft } from '@/kernel/nav/use-draft';
import { hapticLight } from '@/kernel/platform/haptics';
import type { SessionIdentityKey } from '@/kernel/session/session-record';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { subscribeAssistantSend } from '@/kernel/surfaces/overlay/overlay-store';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { askAssistant, assistantTurns } from './assistant-turns';
import { knownDemoAppId } from './demo-command';
import { draftAt, handToDraft, subscribeDraftsLeave } from './drafts';
import { refuseSend, refuseWords } from './send-checks';

interface SendControllerOptions {
  activeThread: AssistantThreadId;
  /** Whose composer this is. */
  place: string;
  seed?: string;
  seedNonce?: number;
  autoSend?: boolean;
  hearsSends?: boolean;
  ready: boolean;
  model: string;
  sessionKey: SessionIdentityKey;
  /** A text was handed in for the chat. */
  onSeed: () => void;
}

/** What one view sends, and what stands in its composer. */
export function useAssistantSendController({
  activeThread,
  place,
  seed: givenSeed,
  seedNonce = 0,
  autoSend = false,
  hearsSends = false,
  ready,
  model,
  sessionKey,
  onSeed,
}: SendControllerOptions) {
  const locale = useLocale();
  const isBusy = useValue(assistantTurns).running !== null;
  const composer = draftAt(place);
  const draft = useDraft(composer);
  const seed = readSeed(givenSeed);
  const handOver = seed && `${seedNonce} ${seed}`;
  // A cell and not a state: it must be known at once that a text has gone out.
  const [handled] = useState(() => createCell(''));
  const isWaiting = useValue(handled) !== handOver && autoSend;

  function ask(thread: AssistantThreadId, start: TurnStart): void {
    void askAssistant({ thread, start, model, locale, view: place });
  }

  function sendUserText(given: string, clear: boolean): boolean {
    const text = given.trim();
    if (text === '') return false;
    const appId = knownDemoAppId(text);
    const refusal = refuseSend({
      text,
      thread: activeThread,
      isBusy: assistantTurns.get().running !== null,
      isReady: appId !== null || threadsStore.get().ready,
    });
    if (refusal) {
      showToast(refusal.message, refusal);
      return false;
    }
    hapticLight();
    if (clear) composer.reset();
    if (appId) openDemoApp(activeThread, text, appId);
    else ask(activeThread, { text });
    return true;
  }

  function sendSeed(): void {
    const refusal = refuseWords(seed);
    if (!refusal && (!ready || isBusy)) return;
    handled.set(handOver);
    onSeed();
    if (refusal) {
      showToast(refusal.message, refusal);
      handToDraft(place, seed);
      return;
    }
    ask('chat', { text: seed });
  }

  const takeSeed = useEffectEvent(() => {
    if (handOver === handled.get()) return;
    if (seed && autoSend) return sendSeed();
    handled.set(handOver);
    if (seed === '') return;
    onSeed();
    handToDraft(place, seed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may be what the seed has waited for
  useEffect(() => takeSeed(), [handOver, autoSend, ready, isBusy]);

  // It is not for the next user to send.
  const leaveSeed = useEffectEvent(() => {
    if (handOver === handled.get()) return;
    handled.set(handOver);
    handToDraft(place, seed);
  });
  useEffect(() => (isWaiting ? subscribeDraftsLeave(leaveSeed) : undefined), [isWaiting]);

  const hearSend = useEffectEvent((text: string) => {
    // What can't go out now waits in the composer, unless somebody is writing there.
    if (!sendUserText(text, false) && composer.get().trim() === '') composer.set(text);
  });
  useEffect(() => (hearsSends ? subscribeAssistantSend(hearSend) : undefined), [hearsSends]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reply of another model, language or account ends
  useEffect(() => () => assistantTurns.end(place), [place, model, locale, sessionKey]);

  return {
    draft,
    /** Goes out as soon as the threads are there, and no other reply is being written. */
    waitingSeed: isWaiting ? seed : '',
    setDraft: (next: string | ((draft: string) => string)) =>
      composer.set(typeof next === 'string' ? next : next(composer.get())),
    sendUserText,
    /** Also between two drawings. */
    latestDraft: composer.get,
    runSend: ({ thread, questionId }: UnansweredTurn) => ask(thread, { againFor: questionId }),
    stopInflight(): void {
      if (assistantTurns.stop(textsNow(ASSISTANT_TEXTS).assistant.stoppedNote)) hapticLight();
    },
    insertLocalReply(text: string): void {
      const said = text.trim();
      if (said === '') return;
      const line = localReplyLine(String(nextLineTime()), said, textsNow().common.nowLabel);
      changeThread(activeThread, (lines) => [...lines, line]);
    },
  };
}

function openDemoApp(thread: AssistantThreadId, text: string, appId: string): void {
  const at = nextLineTime();
  const stamp = textsNow().common.nowLabel;
  changeThread(thread, (lines) => [
    ...lines,
    { id: `u-${at}`, role: 'user', kind: 'text', text, stamp, at },
  ]);
  openOfferedApp({ appId });
}
