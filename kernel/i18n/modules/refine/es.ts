/*
 * Supplies Spanish prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * The lo in Reescríbelo refers to el mensaje from the opening sentence, whose trailing space
 * separates the two.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'El mensaje pide una creación del tipo «{kind}». ',
  createDefault: 'El mensaje pide que se cree algo. ',
  noteChat: 'El mensaje pertenece a una conversación sobre una nota del usuario. ',
  assistantChat: 'El mensaje es para un asistente. ',
  instruction:
    'Reescríbelo en el mismo idioma como una sola petición clara y completa. Conserva cada deseo, dato, nombre, número y enlace, no añadas nada tuyo y no la lleves a cabo. Usa menos de 8000 caracteres. Responde solo con la petición reescrita, sin comillas ni comentarios.',
};
