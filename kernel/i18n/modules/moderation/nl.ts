/*
 * Supplies the Dutch wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed informally as "je", and creators are called "maker" in the toast,
 * dialog and list title alike. Guideline entries pair a title with a body, and the closing pair
 * explains what follows a violation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Shares its export name with the sibling locales, so a direct import of two of them needs an
 * alias.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Je bericht bevat een woord dat hier niet is toegestaan',
  // These are curly single quotes, not straight ones or backticks; a backtick here would end the
  // template early.
  blockedWithWord: (word: string) => `Het woord ‘${word}’ is hier niet toegestaan`,
  guidelineFootnote: 'Wat je maakt moet voldoen aan de communityrichtlijnen',
  publishComplianceNote: 'Door te publiceren ga je akkoord met de communityrichtlijnen',
  communityGuidelinesTitle: 'Communityrichtlijnen',
  communityGuidelinesSub: 'Zodat iedereen zich hier thuis voelt',
  communityGuidelinesRules: [
    { title: 'Wees aardig', body: 'Geen pesterijen, haat of bedreigingen.' },
    {
      title: 'Houd anderen veilig',
      body: 'Geen seksuele inhoud, geen verheerlijkt geweld en niets wat kinderen of anderen in gevaar brengt.',
    },
    {
      title: 'Deel wat van jou is',
      body: 'Gebruik alleen wat je zelf hebt gemaakt of mag gebruiken. Doe geen echte mensen na zonder hun toestemming.',
    },
    {
      title: 'Wees eerlijk',
      body: 'Geen oplichting, geen spam en niets wat anderen moet misleiden.',
    },
    {
      title: 'Bij overtredingen',
      body: 'We halen het werk offline. Wie de regels blijft overtreden, kan zijn account kwijtraken.',
    },
  ],
  communityGuidelinesContactLabel: 'Vragen of meldingen',
  contactEmailCopied: 'E-mailadres gekopieerd',
  copy: 'Kopiëren',
  copied: 'Gekopieerd',
  communityGuidelinesIUnderstand: 'Begrepen',
  creatorBlocked: 'Maker geblokkeerd',
  blockConfirmTitle: 'Deze maker blokkeren?',
  blockConfirmAction: 'Blokkeren',
  // The name closes the first sentence, so the full stop comes right after it; a name ending in a
  // dot would show two.
  blockConfirmBody: (name: string) =>
    `Je ziet niets meer van ${name}. In de instellingen kun je de blokkering opheffen.`,
  creatorUnblocked: 'Blokkering opgeheven',
  unblockAction: 'Deblokkeren',
  blockedListTitle: 'Geblokkeerde makers',
  blockedListHint: 'Bekijk en deblokkeer wie je hebt geblokkeerd',
  blockedListEmpty: 'Je hebt niemand geblokkeerd',
  // The participle does not change with number, so one label serves 0, 1 and more: "Geblokkeerd:
  // 0".
  blockedCountSub: (count: number) => `Geblokkeerd: ${count}`,
};
