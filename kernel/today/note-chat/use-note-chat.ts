/*
 * Connects a view to one note chat: it opens the chat, shows its stored lines together with the
 * running turn, and sends questions. Nothing can be asked until `openNoteChat` has delivered the
 * host. Lines and turns live in stores shared by all note chats, so `isBusy` is also true while
 * another chat waits for its answer, whereas `phase` is about this thread.
 */
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { linesInTurn, turnPhase } from '@/kernel/assistant/chat/turn-state';
import type { TurnStart } from '@/kernel/assistant/chat/turns';
import { useUnansweredTurn } from '@/kernel/assistant/chat/use-unanswered-turn';
import { draftAt } from '@/kernel/assistant/send/drafts';
import { refuseSend } from '@/kernel/assistant/send/send-checks';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { textsNow } from '@/kernel/i18n/texts';
import { useDraft } from '@/kernel/nav/use-draft';
import { hapticLight } from '@/kernel/platform/haptics';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { askAboutNote } from './ask-about-note';
import type { ChatContext, NoteChatHost } from './chat-host';
import { noteChatLines, noteTurns, openNoteChat } from './note-chats';

/**
 * One open chat. The note's title and text are taken as they were when it opened, since each answer changes the note.
 */
export function useNoteChat(context: ChatContext) {
  const { contextId, contextTitle } = context;
  const locale = useLocale();
  const view = useId();
  const [host, setHost] = useState<NoteChatHost | null>(null);
  const turns = useValue(noteTurns);
  const held = useValue(noteChatLines).get(host?.noteId ?? '') ?? NO_LINES;
  const composer = draftAt(`note ${contextId}`);
  const draft = useDraft(composer);

  // Reads the newest context without being a dependency of the effect, so a changed title or text
  // doesn't open the chat again.
  const open = useEffectEvent(() => openNoteChat(context));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the id tells one chat from the next
  useEffect(() => {
    // Opening takes time; a host that arrives after the view has closed or moved to another chat
    // is dropped.
    let isCurrent = true;
    void open().then((found) => {
      if (isCurrent) setHost(found);
    });
    return () => {
      isCurrent = false;
      noteTurns.end(view);
    };
  }, [contextId, view]);

  function ask(start: TurnStart): void {
    if (host) void askAboutNote({ host, contextTitle, start, locale, view });
  }

  const thread = host?.noteId ?? '';
  const unanswered = useUnansweredTurn(held, turns, thread);
  return {
    isReady: host !== null,
    lines: linesInTurn(held, turns, thread),
    /** The reply that still grows. */
    growingId: turns.running?.replyId,
    phase: turnPhase(turns, thread),
    isBusy: turns.running !== null,
    unanswered,
    askAgain: () => unanswered && ask({ againFor: unanswered.questionId }),
    draft,
    setDraft: composer.set,
    send(given?: string): void {
      const text = (given ?? composer.get()).trim();
      // Read from the store and not from the last render, so that a second press before the next
      // render already finds the first turn running.
      const isBusy = noteTurns.get().running !== null;
      if (text === '') return;
      const refusal = refuseSend({ text, thread: 'chat', isBusy, isReady: host !== null });
      if (refusal) {
        showToast(refusal.message, refusal);
        return;
      }
      hapticLight();
      // A suggested text that differs from the draft leaves the draft alone. A refused text never
      // gets here, so it isn't lost either.
      if (text === composer.get().trim()) composer.reset();
      ask({ text });
    },
    stop(): void {
      if (noteTurns.stop(textsNow(ASSISTANT_TEXTS).assistant.stoppedNote)) hapticLight();
    },
  };
}

/**
 * One shared list, so that an empty chat doesn't hand out a new array with every render.
 */
const NO_LINES: readonly never[] = [];
