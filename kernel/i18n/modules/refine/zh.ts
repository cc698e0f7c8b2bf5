/*
 * Simplified Chinese wording for a prompt that has a message rewritten as a clear request.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * The instruction forbids carrying the request out and wants the bare rewrite back, under 8000
 * characters.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: '这条消息要求创作一个“{kind}”类型的作品。',
  createDefault: '这条消息要求创作一件作品。',
  noteChat: '这条消息来自围绕用户笔记的对话。',
  assistantChat: '这条消息是发给助理的。',
  instruction:
    '请用同一种语言把它改写成一个清晰、完整的请求。保留所有愿望、事实、名称、数字和链接，不要添加自己的内容，也不要执行它。少于 8000 个字符。只回复改写后的请求，不加引号和说明。',
};
