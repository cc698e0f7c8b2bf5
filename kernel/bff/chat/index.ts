export { CHAT_PATH, requestChat, sendChat } from './request-chat';
