/*
 * Binds the conversation screen to `/chat/…`, where the last part becomes `threadId`.
 */
import { KernelConversationScreen } from '@/kernel/assistant/conversation-screen';

export default KernelConversationScreen;
