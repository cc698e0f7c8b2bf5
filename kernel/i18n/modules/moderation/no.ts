/*
 * Supplies the Norwegian wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed as "du" throughout. A refused message has two wordings, one
 * general and one that quotes the word, and the block texts run from the confirmation question
 * through the result to the list where it can be undone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The annotation holds this object to the type built from the English table when the code is
 * compiled.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Meldingen din inneholder et ord som ikke er tillatt her',
  // Norwegian guillemets sit tight against the word, with no inner spaces as French would have.
  blockedWithWord: (word: string) => `Ordet «${word}» er ikke tillatt her`,
  guidelineFootnote: 'Det du lager må følge retningslinjene for fellesskapet',
  publishComplianceNote: 'Når du publiserer, godtar du retningslinjene for fellesskapet',
  communityGuidelinesTitle: 'Retningslinjer for fellesskapet',
  communityGuidelinesSub: 'Så alle føler seg velkomne her',
  communityGuidelinesRules: [
    { title: 'Vær hyggelig', body: 'Ingen trakassering, hat eller trusler.' },
    {
      title: 'Ta vare på andre',
      body: 'Ikke noe seksuelt innhold, forherliget vold eller noe som setter barn eller andre i fare.',
    },
    {
      title: 'Del det som er ditt',
      body: 'Bruk bare det du har laget selv eller har lov til å bruke. Ikke etterlign virkelige personer uten samtykke.',
    },
    { title: 'Vær ærlig', body: 'Ingen svindel, spam eller noe som er laget for å villede.' },
    {
      title: 'Hvis reglene brytes',
      body: 'Vi tar ned verket. Den som fortsetter å bryte reglene, kan miste kontoen.',
    },
  ],
  communityGuidelinesContactLabel: 'Spørsmål eller rapporter',
  contactEmailCopied: 'E-postadressen er kopiert',
  copy: 'Kopier',
  copied: 'Kopiert',
  communityGuidelinesIUnderstand: 'Skjønner',
  creatorBlocked: 'Innholdsskaperen er blokkert',
  blockConfirmTitle: 'Vil du blokkere denne innholdsskaperen?',
  blockConfirmAction: 'Blokker',
  // The name is followed directly by a full stop from the template, so callers should not add
  // punctuation of their own.
  blockConfirmBody: (name: string) =>
    `Du ser ikke lenger noe fra ${name}. Du kan oppheve blokkeringen i innstillingene.`,
  creatorUnblocked: 'Blokkeringen er opphevet',
  unblockAction: 'Opphev blokkering',
  blockedListTitle: 'Blokkerte innholdsskapere',
  blockedListHint: 'Se hvem du har blokkert, og opphev blokkeringen',
  blockedListEmpty: 'Du har ikke blokkert noen',
  // "Blokkert" serves as a label and not as part of a counted phrase, so no plural choice is
  // needed; 6 gives "Blokkert: 6".
  blockedCountSub: (count: number) => `Blokkert: ${count}`,
};
