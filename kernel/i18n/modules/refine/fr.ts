/*
 * Supplies French prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Le message demande une création de type «\u00a0{kind}\u00a0». ',
  createDefault: 'Le message demande une création. ',
  noteChat: 'Le message fait partie d’une discussion sur une note de l’utilisateur. ',
  assistantChat: 'Le message s’adresse à un assistant. ',
  instruction:
    'Réécris-le dans la même langue sous forme d’une demande claire et complète. Garde chaque souhait, fait, nom, nombre et lien, n’ajoute rien de toi-même et ne l’exécute pas. Reste sous 8000 caractères. Réponds uniquement par la demande réécrite, sans guillemets ni commentaire.',
};
