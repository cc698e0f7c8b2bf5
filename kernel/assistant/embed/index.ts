/** The whole assistant, for hosts of their own. @public */

export {
  createAssistantChatSession,
  kitChatMessages as toChatMessages,
  toChatLines,
} from '@/kernel/assistant/kit/data/assistant-chat';
export {
  chatModelId,
  chatModels,
  nextChatModelIndex,
  setChatModels,
  subscribeChatModels,
} from '@/kernel/assistant/kit/data/chat-models';
export {
  ASSISTANT_HISTORY_MAX,
  lineRecency,
  orderHistoryRows,
} from '@/kernel/assistant/kit/data/history-order';
export { assistantModels } from '@/kernel/assistant/kit/data/model-labels';
export {
  isCuratedAssistantLineId,
  noticeBody,
  showcaseNotices,
  showcaseThread,
} from '@/kernel/assistant/kit/data/showcase';
export {
  ASSISTANT_THREADS,
  pickAssistantThread,
  useVisibleAssistantThreads,
} from '@/kernel/assistant/kit/data/threads';
export { AssistantI18nProvider } from '@/kernel/assistant/kit/providers/copy';
export {
  AssistantFeaturesProvider,
  resolveAssistantFeatures,
  useAssistantFeatures,
} from '@/kernel/assistant/kit/providers/features';
export { AssistantIconProvider } from '@/kernel/assistant/kit/providers/icon-renderer';
export {
  AssistantRuntimeProvider,
  useAssistantRuntime,
} from '@/kernel/assistant/kit/providers/runtime';
export {
  AssistantSlotsProvider,
  useKitSlots as useSdkAssistantSlots,
} from '@/kernel/assistant/kit/providers/slots';
export { AssistantThemeProvider } from '@/kernel/assistant/kit/providers/theme';
export { enAssistantCopy } from '@/kernel/assistant/kit/texts/en';
export { zhAssistantCopy } from '@/kernel/assistant/kit/texts/zh';
export { AssistantMark } from '@/kernel/assistant/kit/ui/assistant-mark';
export { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
export { KitHeader as AssistantHeader } from '@/kernel/assistant/kit/views/assistant-header';
export { AssistantAudioCard } from '@/kernel/assistant/kit/views/audio-card';
export { AssistantChatRetry } from '@/kernel/assistant/kit/views/chat-retry';
export { AssistantContextBanner } from '@/kernel/assistant/kit/views/context-banner';
export { KitFeedbackSection as AssistantFeedbackSection } from '@/kernel/assistant/kit/views/feedback-section';
export { AssistantHistoryRowCard } from '@/kernel/assistant/kit/views/history-row-card';
export { assistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
export { AssistantNoticeBlock } from '@/kernel/assistant/kit/views/notice-block';
export { AssistantPrincipleCard } from '@/kernel/assistant/kit/views/principle-card';
export { KitSectionRail as AssistantSectionRail } from '@/kernel/assistant/kit/views/section-rail';
export {
  buildKitHistoryRows as buildAssistantHistoryRows,
  kitPreviewSeed as previewSeedFromLine,
  previewSeedFromTurn,
} from './data/history';
export { projectChatLines } from './data/project-lines';
export { useAssistantController, useAssistantEmbed } from './providers/embed-state';
export { AssistantHostProviders } from './providers/host-providers';
export { KitDock as AssistantDock } from './views/assistant-dock';
export { AssistantThread } from './views/assistant-thread';
export { KitDockInput as AssistantDockInput } from './views/dock-input';
export { KitDockTools as AssistantDockTools } from './views/dock-tools';
export { HISTORY_LIST_TUNING } from './views/history-list-tuning';
export { AssistantChipRail } from './views/thread-rail';
export { AssistantSheet } from './workbench/workbench-overlay';
