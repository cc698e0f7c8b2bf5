/*
 * Supplies Portuguese prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * The a in Reescreva-a refers to a mensagem, while the later o refers to the rewritten pedido.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'A mensagem pede uma criação do tipo “{kind}”. ',
  createDefault: 'A mensagem pede que algo seja criado. ',
  noteChat: 'A mensagem faz parte de uma conversa sobre uma nota do usuário. ',
  assistantChat: 'A mensagem é para um assistente. ',
  instruction:
    'Reescreva-a no mesmo idioma como um único pedido claro e completo. Mantenha cada desejo, fato, nome, número e link, não acrescente nada seu e não o execute. Use menos de 8000 caracteres. Responda apenas com o pedido reescrito, sem aspas nem comentários.',
};
