/*
 * Loads the assistant's screen by a dynamic import, through lazyScreen.
 */
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

export default lazyScreen(
  async () => (await import('@/kernel/assistant/assistant-screen')).KernelAssistantScreen,
);
