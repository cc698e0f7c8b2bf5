import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';
import { ASSISTANT_TAB_HREF } from './conversation-links';

export function KernelConversationScreen() {
  return (
    <EmptyStackScreen
      title={useTexts().assistant.chipChat}
      icon="chat"
      fallback={ASSISTANT_TAB_HREF}
    />
  );
}
