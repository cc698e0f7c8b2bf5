/** The whole assistant, for hosts of their own. @public */

export {
  createAssistantChatSession,
  toChatLines,
  toChatMessages,
} from './data/assistant-chat';
export {
  chatModelId,
  chatModels,
  nextChatModelIndex,
  setChatModels,
  subscribeChatModels,
} from './data/chat-models';
export {
  buildAssistantHistoryRows,
  previewSeedFromLine,
  previewSeedFromTurn,
} from './data/history';
export { ASSISTANT_HISTORY_MAX, lineRecency, orderHistoryRows } from './data/history-order';
export { assistantModels } from './data/model-labels';
export { projectChatLines } from './data/project-lines';
export {
  isCuratedAssistantLineId,
  noticeBody,
  showcaseNotices,
  showcaseThread,
} from './data/showcase';
export {
  ASSISTANT_THREADS,
  pickAssistantThread,
  useVisibleAssistantThreads,
} from './data/threads';
export { AssistantI18nProvider } from './providers/copy';
export { useAssistantController, useAssistantEmbed } from './providers/embed-state';
export {
  AssistantFeaturesProvider,
  resolveAssistantFeatures,
  useAssistantFeatures,
} from './providers/features';
export { AssistantHostProviders } from './providers/host-providers';
export { AssistantIconProvider } from './providers/icon-renderer';
export { AssistantRuntimeProvider, useAssistantRuntime } from './providers/runtime';
export {
  AssistantSlotsProvider,
  useAssistantSlots as useSdkAssistantSlots,
} from './providers/slots';
export { AssistantThemeProvider } from './providers/theme';
export { enAssistantCopy } from './texts/en';
export { zhAssistantCopy } from './texts/zh';
export { AssistantMark } from './ui/assistant-mark';
export { AssistantBubble } from './views/assistant-bubble';
export { AssistantDock } from './views/assistant-dock';
export { AssistantHeader } from './views/assistant-header';
export { AssistantThread } from './views/assistant-thread';
export { AssistantAudioCard } from './views/audio-card';
export { AssistantChatRetry } from './views/chat-retry';
export { AssistantContextBanner } from './views/context-banner';
export { AssistantDockInput } from './views/dock-input';
export { AssistantDockTools } from './views/dock-tools';
export { AssistantFeedbackSection } from './views/feedback-section';
export { HISTORY_LIST_TUNING } from './views/history-list-tuning';
export { AssistantHistoryRowCard } from './views/history-row-card';
export { assistantHistoryWords } from './views/history-words';
export { AssistantNoticeBlock } from './views/notice-block';
export { AssistantPrincipleCard } from './views/principle-card';
export { AssistantSectionRail } from './views/section-rail';
export { AssistantChipRail } from './views/thread-rail';
export { AssistantSheet } from './workbench/workbench-overlay';
