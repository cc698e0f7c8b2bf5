/*
 * Supplies the Swedish wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed as "du" throughout. Undoing a block is expressed with "häva" in
 * the dialog, the result message, the action and the list hint, so a change of verb should be made
 * in all of them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Adding or removing a text begins in the English table, whose type this annotation is derived
 * from.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Ditt meddelande innehåller ett ord som inte är tillåtet här',
  // Swedish uses the same right-hand quote on both sides, so the identical opening and closing
  // marks are correct.
  blockedWithWord: (word: string) => `Ordet ”${word}” är inte tillåtet här`,
  guidelineFootnote: 'Det du skapar måste följa communityns riktlinjer',
  publishComplianceNote: 'När du publicerar godkänner du communityns riktlinjer',
  communityGuidelinesTitle: 'Communityns riktlinjer',
  communityGuidelinesSub: 'Så att alla känner sig välkomna här',
  communityGuidelinesRules: [
    { title: 'Var snäll', body: 'Inga trakasserier, inget hat och inga hot.' },
    {
      title: 'Värna om andras säkerhet',
      body: 'Inget sexuellt innehåll, inget förhärligat våld och inget som utsätter barn eller andra för fara.',
    },
    {
      title: 'Dela det som är ditt',
      body: 'Använd bara det du själv har gjort eller får använda. Härma inte verkliga personer utan deras samtycke.',
    },
    {
      title: 'Var ärlig',
      body: 'Inga bedrägerier, ingen spam och inget som är gjort för att vilseleda.',
    },
    {
      title: 'Om reglerna bryts',
      body: 'Vi tar ner verket. Den som fortsätter bryta mot reglerna kan förlora sitt konto.',
    },
  ],
  communityGuidelinesContactLabel: 'Frågor eller anmälningar',
  contactEmailCopied: 'E-postadressen är kopierad',
  copy: 'Kopiera',
  copied: 'Kopierat',
  communityGuidelinesIUnderstand: 'Jag förstår',
  creatorBlocked: 'Kreatören är blockerad',
  blockConfirmTitle: 'Vill du blockera kreatören?',
  blockConfirmAction: 'Blockera',
  // The parameter is the display text itself: no lookup, trimming or fallback happens, and an
  // empty name would leave a gap before the full stop.
  blockConfirmBody: (name: string) =>
    `Du ser inte längre något från ${name}. Du kan häva blockeringen i inställningarna.`,
  creatorUnblocked: 'Blockeringen är hävd',
  unblockAction: 'Häv blockering',
  blockedListTitle: 'Blockerade kreatörer',
  blockedListHint: 'Se vilka du har blockerat och häv blockeringen',
  blockedListEmpty: 'Du har inte blockerat någon',
  // The label remains plural for each number, so 1 gives "Blockerade: 1" and no branch on the
  // count is needed.
  blockedCountSub: (count: number) => `Blockerade: ${count}`,
};
