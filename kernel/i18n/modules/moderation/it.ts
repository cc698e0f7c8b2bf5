/*
 * Supplies the Italian wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed as "tu" throughout, and creators are called "autore", so keep that
 * term across the toast, dialog and list texts. Functions return finished text, with the quotes
 * and final punctuation already in place.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Only types are imported, so this module has no runtime dependency on the English strings.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Il messaggio contiene una parola non consentita qui',
  // The sentence agrees with "parola" and not with the inserted word, so its gender and number do
  // not matter.
  blockedWithWord: (word: string) => `La parola “${word}” non è consentita qui`,
  guidelineFootnote: 'Ciò che crei deve rispettare le linee guida della community',
  publishComplianceNote: 'Pubblicando accetti le linee guida della community',
  communityGuidelinesTitle: 'Linee guida della community',
  communityGuidelinesSub: 'Perché tutti si sentano a proprio agio',
  communityGuidelinesRules: [
    { title: 'Sii gentile', body: 'Niente molestie, odio o minacce.' },
    {
      title: 'Proteggi gli altri',
      body: 'Niente contenuti sessuali, niente esaltazione della violenza e nulla che metta in pericolo minori o altre persone.',
    },
    {
      title: 'Condividi ciò che è tuo',
      body: 'Usa solo ciò che hai creato o puoi usare. Non imitare persone reali senza il loro consenso.',
    },
    { title: 'Sii onesto', body: 'Niente truffe, spam o contenuti fatti per ingannare.' },
    {
      title: 'Se le regole vengono violate',
      body: 'Rimuoviamo la creazione. Chi continua a violarle può perdere l’account.',
    },
  ],
  communityGuidelinesContactLabel: 'Domande o segnalazioni',
  contactEmailCopied: 'Indirizzo email copiato',
  copy: 'Copia',
  copied: 'Copiato',
  communityGuidelinesIUnderstand: 'Ho capito',
  creatorBlocked: 'Autore bloccato',
  blockConfirmTitle: 'Bloccare questo autore?',
  blockConfirmAction: 'Blocca',
  // Keep the name as a parameter and not a fixed prefix or suffix, because text surrounds it on
  // both sides.
  blockConfirmBody: (name: string) =>
    `Non vedrai più nulla di ${name}. Puoi sbloccarlo nelle impostazioni.`,
  creatorUnblocked: 'Autore sbloccato',
  unblockAction: 'Sblocca',
  blockedListTitle: 'Autori bloccati',
  blockedListHint: 'Vedi e sblocca chi hai bloccato',
  blockedListEmpty: 'Non hai bloccato nessuno',
  // "Bloccati" stays plural for any count, acting as a heading for the number: 1 gives "Bloccati:
  // 1".
  blockedCountSub: (count: number) => `Bloccati: ${count}`,
};
