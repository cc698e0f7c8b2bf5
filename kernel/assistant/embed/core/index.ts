/** The conversation without views, for hosts of their own. @public */

export { sanitizeChatLines, toChatMessages } from '@/kernel/assistant/kit/core/chat-lines';
export { createChatSession } from '@/kernel/assistant/kit/core/chat-session';
export { closedResult, isAbortError, linkAbortTimeout } from '@/kernel/bff/chat/abort-link';
export { CHAT_BUSY, isAbortedResult, isBusyResult } from '@/kernel/bff/chat/chat-result';
export { unwrapOpenAiChatCompletion } from '@/kernel/bff/chat/completion-reply';
export {
  applySseLine,
  createSseAccumulator,
  readOpenAiDelta,
  SSE_MAX_CONTENT,
  takeSseData,
} from '@/kernel/bff/chat/event-lines';
export { finishSseText, readSseResponse } from '@/kernel/bff/chat/read-event-stream';
export { buildAssistantSeed } from './conversation-seed';
export { createHttpChatPort } from './http-chat-port';
export { previewChatTurn } from './turn-preview';
