/*
 * Draws a chat about one note: its lines or, before the first question, the note's text with a
 * hint, and below them the save switch and the input row. `useNoteChat` holds the state and does
 * the asking. Typed text and text from the slots both pass through `useSendGate`, whose prompt
 * feeds the privacy modal, before they reach `chat.send`. Saving a line under a chosen title goes
 * through `savingAs`, which opens the modal at the end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AiPrivacyModal } from '@/kernel/assistant/consent/ai-consent-prompt';
import { AppChatInputRow } from '@/kernel/assistant/dock/chat-input-row';
import { useSendGate } from '@/kernel/assistant/dock/use-send-gate';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import { useLineStamps } from '@/kernel/assistant/lines/use-line-stamps';
import { ConversationList } from '@/kernel/assistant/thread/conversation-list';
import { AssistantThreadLiveNote } from '@/kernel/assistant/thread/live-note';
import { pendingLine } from '@/kernel/assistant/thread/pending-line';
import { AssistantThreadRow } from '@/kernel/assistant/thread/thread-row';
import { UnansweredNote } from '@/kernel/assistant/thread/unanswered-note';
import { useAssistantSlots } from '@/kernel/assistant/workbench/use-assistant-slots';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import { NoteAutoSaveSwitch } from './auto-save-switch';
import { NoteChatBubbleActions } from './bubble-actions';
import type { ChatContext } from './chat-host';
import { NoteSaveAsModal } from './save-as-note-modal';
import { useNoteChat } from './use-note-chat';

/** The conversation, and the field for the next question. Inside of `AssistantHostProvider`. */
export function NoteChat(context: ChatContext) {
  const { contextTitle } = context;
  const { common } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const chat = useNoteChat(context);
  // `growingId` is the reply that is still being written. Its row gets no actions, so that nobody
  // saves half an answer; they appear when the id no longer matches.
  const { lines, isBusy, phase, growingId, unanswered } = chat;
  // Send from here and not with `chat.send` directly, or the text would go out without passing the
  // gate. Stopping needs no such check, so the input row calls `chat.stop` itself.
  const gate = useSendGate({ busy: isBusy, onSend: chat.send, onStop: chat.stop });
  const slots = useAssistantSlots({ busy: isBusy, onSendText: gate.send });
  const stampOf = useLineStamps();
  // The text to be saved under a title of the user's choice, or null while the modal is closed. It
  // is the modal's only switch: a string opens it and `onClose` sets null again.
  const [savingAs, setSavingAs] = useState<string | null>(null);

  return (
    <AssistantSlotsProvider slots={slots}>
      <View style={styles.fill}>
        {chat.isReady && lines.length === 0 && <Blank body={context.contextBody} />}
        {lines.length > 0 && (
          <ConversationList
            label={assistant.threadA11y}
            lines={lines}
            isStreaming={phase === 'streaming'}
            focusId=""
            renderLine={(line) => (
              <View>
                <AssistantThreadRow line={line} stamp={stampOf(line)} focused={false} />
                {line.id !== growingId && (
                  <NoteChatBubbleActions
                    line={line}
                    contextTitle={contextTitle}
                    onSaveAs={setSavingAs}
                  />
                )}
              </View>
            )}
            footer={phase === 'waiting' ? <AssistantBubble line={pendingLine(common)} /> : null}
          />
        )}
        <AssistantThreadLiveNote phase={phase} unanswered={unanswered} />
      </View>
      {unanswered && <UnansweredNote turn={unanswered} busy={isBusy} onRetry={chat.askAgain} />}
      <ToastFloor style={styles.foot}>
        <NoteAutoSaveSwitch />
        <AppChatInputRow
          value={chat.draft}
          onChangeText={chat.setDraft}
          onSend={() => gate.send()}
          onStop={chat.stop}
          busy={isBusy}
          disabled={chat.draft.trim() === ''}
          placeholder={assistant.placeholder}
          inputA11y={assistant.composerA11y}
          sendLabel={common.send}
          stopLabel={common.stop}
          sendSize={44}
        />
      </ToastFloor>
      <AiPrivacyModal {...gate.prompt} />
      <NoteSaveAsModal
        text={savingAs}
        defaultTitle={contextTitle}
        onClose={() => setSavingAs(null)}
      />
    </AssistantSlotsProvider>
  );
}

/** Before the first question: what it will be about. */
function Blank({ body }: { body?: string }) {
  // The text can be missing, as a chat may be opened with an id alone; then the hint stands
  // without a card.
  const { chatHint } = useTexts(TODAY_TEXTS).notes;
  return (
    <View style={styles.blank}>
      {body && (
        <AppCard>
          <AppText numberOfLines={8}>{body}</AppText>
        </AppCard>
      )}
      <AppText tone="muted">{chatHint}</AppText>
    </View>
  );
}

/**
 * `minHeight: 0` lets the upper part become smaller than its content on the web, so that a long
 * chat doesn't push the input row out of view.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  foot: { gap: space.sm },
  blank: { gap: space.md, paddingVertical: space.md },
});
