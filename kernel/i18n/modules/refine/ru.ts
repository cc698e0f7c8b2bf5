/*
 * Supplies Russian prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Перепиши его" takes its meaning from сообщение in the opening sentence, which ends in a
 * separating space.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'В сообщении просят создать работу вида «{kind}». ',
  createDefault: 'В сообщении просят что-то создать. ',
  noteChat: 'Сообщение — часть разговора о заметке пользователя. ',
  assistantChat: 'Сообщение адресовано помощнику. ',
  instruction:
    'Перепиши его на том же языке как один ясный и полный запрос. Сохрани все пожелания, факты, имена, числа и ссылки, ничего не добавляй от себя и не выполняй его. Уложись в 8000 знаков. Ответь только переписанным запросом, без кавычек и пояснений.',
};
