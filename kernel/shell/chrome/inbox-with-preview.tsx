import { MessagePreviewSheet } from '@/kernel/assistant/preview/message-preview-sheet';
import { InboxPanel } from '@/kernel/inbox/inbox-panel';

/** The inbox shows a message as the assistant does, and doesn't know it. */
export function InboxWithPreview({ onOpen }: { onOpen: () => void }) {
  return <InboxPanel onOpen={onOpen} MessageSheet={MessagePreviewSheet} />;
}
