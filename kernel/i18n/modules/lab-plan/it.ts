/*
 * Italian wording for short plans, one group per type of work with its steps in order. Music,
 * visual and video create something and then return to the chat; analysis, writing and coding are
 * carried out in the chat.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * That difference shows in the keys: the chat-based trio ends at s2. Steps are infinitives, and
 * elided articles such as l’analisi use a curly apostrophe so that the single-quoted string is not
 * closed early.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Annotare stile e struttura',
    s2: 'Creare la musica',
    s3: 'Riportare il piano nella chat',
  },
  visual: {
    s1: 'Annotare soggetto, stile e inquadratura',
    s2: 'Creare l’immagine',
    s3: 'Riportare il piano nella chat',
  },
  video: {
    s1: 'Annotare durata, inquadrature e narrazione',
    s2: 'Creare il video',
    s3: 'Riportare il piano nella chat',
  },
  app: {
    s1: 'Annotare lo scopo dell’app e tre funzioni',
    s2: 'Aprire un’app dal Centro app',
    s3: 'Decidere se continuare a creare questa app',
  },
  research: {
    s1: 'Annotare le domande e cosa verificare',
    s2: 'Fare la ricerca nella chat',
    s3: 'Controllare che i risultati bastino',
  },
  analysis: {
    s1: 'Annotare l’impostazione dell’analisi',
    s2: 'Fare l’analisi nella chat',
  },
  writing: {
    s1: 'Annotare formato e pubblico',
    s2: 'Scrivere la bozza nella chat',
  },
  coding: {
    s1: 'Annotare i vincoli tecnici',
    s2: 'Scrivere il piano o il codice nella chat',
  },
  general: {
    s1: 'Annotare l’obiettivo e i suoi limiti',
    s2: 'Trovare la strada nella chat',
    s3: 'Confermare prima di pagare o agire in un’altra app',
  },
};
