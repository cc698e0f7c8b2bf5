import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyStackScreen } from '@/kernel/shell/links/empty-stack-screen';
import { ASSISTANT_TAB_HREF } from './conversation-links';

export function KernelConversationScreen() {
  return (
    <EmptyStackScreen
      title={useCopy().assistant.chipChat}
      icon="chat"
      fallback={ASSISTANT_TAB_HREF}
    />
  );
}
