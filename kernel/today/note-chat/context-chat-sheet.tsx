import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AssistantHostProvider } from '@/kernel/assistant/workbench/host-provider';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import type { ChatContext } from './chat-host';
import { NoteChat } from './note-chat';

interface ContextChatSheetProps extends ChatContext {
  visible: boolean;
  /** Says that it is a chat, above what it is about. */
  headingPrefix: string;
  onClose: () => void;
}

/** A chat with the assistant about one note or work. */
export function ContextChatSheet({
  visible,
  headingPrefix,
  onClose,
  ...context
}: ContextChatSheetProps) {
  // It stays what it was when it opened, also while it slides out.
  const [shown, setShown] = useState(context);
  const openId = visible ? context.contextId : null;
  const [lastId, setLastId] = useState(openId);
  if (openId !== lastId) {
    setLastId(openId);
    if (visible) setShown(context);
  }
  return (
    <AppBottomSheet
      visible={visible}
      title={headingPrefix}
      subtitle={shown.contextTitle}
      bodyKey={shown.contextId}
      size="full"
      scrollsItself
      onClose={onClose}
    >
      <AssistantHostProvider>
        <View style={styles.body}>
          <NoteChat key={shown.contextId} {...shown} />
        </View>
      </AssistantHostProvider>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, minHeight: 0, gap: space.sm } });
