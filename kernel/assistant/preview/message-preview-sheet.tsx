import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import { PreviewMessage } from './preview-message';

interface MessagePreviewSheetProps {
  preview: MessagePreview | null;
  /** The sheet bears the title and the time of what it shows: it is more than a message. */
  named?: boolean;
  visible: boolean;
  onClose: () => void;
  /** In place of copying the text. */
  onCopy?: () => void;
  /** Comes when the sheet has left: what follows may want the focus, which a sheet that leaves gives back. */
  onContinue?: () => void;
  continueLabel?: string;
  onEdit?: () => void;
  editLabel?: string;
  onDelete?: () => void;
  deleteLabel?: string;
  /** Sends what is picked in the message. */
  onSendText?: (text: string) => void;
  /** Under the message. */
  extra?: ReactNode;
}

/** One message in full, with its answer if it has one. But for the way on, it is the owner who closes the sheet. */
export function MessagePreviewSheet({
  preview,
  named = false,
  visible,
  onClose,
  onCopy,
  onContinue,
  continueLabel,
  onEdit,
  editLabel,
  onDelete,
  deleteLabel,
  onSendText,
  extra,
}: MessagePreviewSheetProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  // While it slides out it still shows what it showed.
  const [shown, setShown] = useState(preview);
  if (preview && preview !== shown) setShown(preview);
  const [isLeaving, setIsLeaving] = useState(false);
  const stamp = shown?.stamp.trim();
  const head = named
    ? { title: shown?.title ?? '', subtitle: stamp }
    : {
        title: assistant.previewTitle,
        subtitle: stamp ? assistant.createdOnWithStamp(stamp) : assistant.historySubtitle,
      };

  function goOn(): void {
    if (!isLeaving) return;
    setIsLeaving(false);
    onContinue?.();
  }

  return (
    <AppBottomSheet
      visible={visible && preview !== null && !isLeaving}
      {...head}
      bodyKey={shown?.id}
      onClose={onClose}
      onExited={goOn}
    >
      {shown && (
        <PreviewMessage preview={shown} named={named} onCopy={onCopy} onSendText={onSendText} />
      )}
      {extra}
      {(onContinue || onEdit || onDelete) && (
        <View style={styles.actions}>
          {onContinue && (
            <AppButton
              label={continueLabel ?? assistant.previewContinue}
              onPress={() => setIsLeaving(true)}
            />
          )}
          {(onEdit || onDelete) && (
            <View style={styles.pair}>
              {onEdit && (
                <View style={styles.half}>
                  <AppButton
                    variant="ghost"
                    label={editLabel ?? assistant.editNote}
                    onPress={onEdit}
                  />
                </View>
              )}
              {onDelete && (
                <View style={styles.half}>
                  <AppButton
                    variant="danger"
                    feedback="confirm"
                    label={deleteLabel ?? assistant.deleteNote}
                    onPress={onDelete}
                  />
                </View>
              )}
            </View>
          )}
        </View>
      )}
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  actions: { gap: space.sm, marginTop: space.sm },
  pair: { flexDirection: 'row', gap: space.sm },
  half: { flex: 1 },
});
