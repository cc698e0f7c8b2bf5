/** For whoever talks to the models without the assistant. @public */

export { CHAT_PATH, requestChat, sendChat } from './request-chat';
