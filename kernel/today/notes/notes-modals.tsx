/*
 * Holds the three sheets that can open over the notes: the preview of a note, a single attachment,
 * and the chat about a note. All three stay mounted and are driven by props alone, so the parent
 * decides what is open and has to clear that value when a sheet asks to close. An attachment
 * tapped inside the preview goes through shot.show and comes back as shot.shot for the second
 * sheet.
 */
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { MessagePreviewSheet } from '@/kernel/assistant/preview/message-preview-sheet';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { TodayAttachShotSheet } from '@/kernel/today/attachments/attachment-shot';
import { TodayNoteAttachments } from '@/kernel/today/attachments/note-attachments';
import type { AttachShot } from '@/kernel/today/attachments/open-attachment';
import { ContextChatSheet } from '@/kernel/today/note-chat/context-chat-sheet';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { titleToRead } from '@/kernel/today/notebook/title-to-read';

interface TodayNotesModalsProps {
  /**
   * Null keeps the preview sheet hidden; there is no separate flag that could disagree with it.
   */
  preview: MessagePreview | null;
  /** The files of the note that is read. */
  previewRefs: readonly string[] | undefined;
  /**
   * Value and setters travel together, because the preview's attachments call show while the
   * attachment sheet reads shot and calls close.
   */
  shot: { shot: AttachShot | null; show: (shot: AttachShot) => void; close: () => void };
  /** The note that is talked about. */
  openChat: TodayNote | null;
  onClosePreview: () => void;
  onContinuePreview: () => void;
  onEditPreview: () => void;
  onDeletePreview: () => void;
  onCloseChat: () => void;
}

/** What opens over the notes. */
export function TodayNotesModals({
  preview,
  previewRefs,
  shot,
  openChat,
  onClosePreview,
  onContinuePreview,
  onEditPreview,
  onDeletePreview,
  onCloseChat,
}: TodayNotesModalsProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { today } = useTexts(TODAY_TEXTS);
  // The chat sheet is rendered even with no note chosen, so each field taken from openChat needs a
  // fallback. The heading goes through titleToRead, as it does in the list, so a note is called
  // the same in both places.
  return (
    <>
      <MessagePreviewSheet
        named
        preview={preview}
        visible={preview !== null}
        onClose={onClosePreview}
        onContinue={onContinuePreview}
        continueLabel={assistant.previewContinue}
        onEdit={onEditPreview}
        editLabel={today.editNote}
        onDelete={onDeletePreview}
        deleteLabel={today.deleteNote}
        extra={<TodayNoteAttachments refs={previewRefs} onShot={shot.show} />}
      />
      <TodayAttachShotSheet shot={shot.shot} onClose={shot.close} />
      <ContextChatSheet
        visible={openChat !== null}
        contextId={openChat?.id ?? ''}
        contextTitle={openChat ? titleToRead(openChat) : undefined}
        contextBody={openChat?.body}
        conversation={openChat?.conversation}
        headingPrefix={today.noteChat}
        onClose={onCloseChat}
      />
    </>
  );
}
