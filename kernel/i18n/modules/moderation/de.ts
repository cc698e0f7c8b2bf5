/*
 * Supplies the German wording for refused words, the community guidelines and the creator block
 * list. The text addresses the reader as "du" throughout, so new entries should keep that form.
 * Guideline entries are title and body pairs, and the last one describes consequences instead of a
 * rule, so their order matters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The annotation ties this object to the type derived from the English table, so a mismatch with
 * that type shows up when compiling.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Deine Nachricht enthält ein Wort, das hier nicht erlaubt ist',
  // German quotes open low and close high; the closing mark here is the character English uses for
  // opening, so it is easily mistyped.
  blockedWithWord: (word: string) => `Das Wort „${word}“ ist hier nicht erlaubt`,
  guidelineFootnote: 'Was du erstellst, muss den Community-Richtlinien entsprechen',
  publishComplianceNote: 'Beim Veröffentlichen gelten die Community-Richtlinien',
  communityGuidelinesTitle: 'Community-Richtlinien',
  communityGuidelinesSub: 'Damit sich hier alle wohlfühlen',
  communityGuidelinesRules: [
    { title: 'Sei freundlich', body: 'Keine Belästigung, kein Hass und keine Drohungen.' },
    {
      title: 'Achte auf die Sicherheit anderer',
      body: 'Keine sexuellen Inhalte, keine verherrlichte Gewalt und nichts, was Kinder oder andere gefährdet.',
    },
    {
      title: 'Teile, was dir gehört',
      body: 'Verwende nur, was du selbst gemacht hast oder nutzen darfst. Ahme keine echten Personen ohne deren Zustimmung nach.',
    },
    { title: 'Sei ehrlich', body: 'Kein Betrug, kein Spam und nichts, was andere täuschen soll.' },
    {
      title: 'Bei Verstößen',
      body: 'Wir entfernen das Werk. Wer wiederholt gegen die Regeln verstößt, kann sein Konto verlieren.',
    },
  ],
  communityGuidelinesContactLabel: 'Fragen oder Meldungen',
  contactEmailCopied: 'E-Mail-Adresse kopiert',
  copy: 'Kopieren',
  copied: 'Kopiert',
  communityGuidelinesIUnderstand: 'Verstanden',
  creatorBlocked: 'Creator blockiert',
  blockConfirmTitle: 'Diesen Creator blockieren?',
  blockConfirmAction: 'Blockieren',
  // The name follows "von" and is inserted unchanged, with no ending added.
  blockConfirmBody: (name: string) =>
    `Du siehst dann nichts mehr von ${name}. In den Einstellungen kannst du das rückgängig machen.`,
  creatorUnblocked: 'Blockierung aufgehoben',
  unblockAction: 'Freigeben',
  blockedListTitle: 'Blockierte Creator',
  blockedListHint: 'Sieh, wen du blockiert hast, und gib sie wieder frei',
  blockedListEmpty: 'Du hast niemanden blockiert',
  // "Blockiert" has no singular or plural form, so 1 and 5 both read correctly: "Blockiert: 1",
  // "Blockiert: 5".
  blockedCountSub: (count: number) => `Blockiert: ${count}`,
};
