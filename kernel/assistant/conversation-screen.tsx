import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';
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
