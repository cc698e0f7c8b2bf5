/*
 * Supplies the French wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed as "vous" throughout. Apostrophes are typographic, which lets text
 * such as "n’avez" sit inside single-quoted strings without escaping; a straight apostrophe there
 * would end the string.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The type comes from the English table, so keys and function signatures follow that table and not
 * this one.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Votre message contient un mot non autorisé ici',
  blockedWithWord: (word: string) => `Le mot «\u00a0${word}\u00a0» n’est pas autorisé ici`,
  guidelineFootnote: 'Vos créations doivent respecter les règles de la communauté',
  publishComplianceNote: 'En publiant, vous acceptez les règles de la communauté',
  communityGuidelinesTitle: 'Règles de la communauté',
  communityGuidelinesSub: 'Pour que chacun se sente bien ici',
  communityGuidelinesRules: [
    { title: 'Soyez bienveillant', body: 'Pas de harcèlement, de haine ni de menaces.' },
    {
      title: 'Protégez les autres',
      body: 'Pas de contenu sexuel, pas d’apologie de la violence, rien qui mette en danger des enfants ou d’autres personnes.',
    },
    {
      title: 'Partagez ce qui est à vous',
      body: 'N’utilisez que ce que vous avez créé ou pouvez utiliser. N’imitez pas de vraies personnes sans leur accord.',
    },
    { title: 'Soyez honnête', body: 'Pas d’arnaque, pas de spam, rien qui cherche à tromper.' },
    {
      title: 'En cas d’infraction',
      body: 'Nous retirons la création. En cas de récidive, le compte peut être fermé.',
    },
  ],
  communityGuidelinesContactLabel: 'Questions ou signalements',
  contactEmailCopied: 'Adresse e-mail copiée',
  copy: 'Copier',
  copied: 'Copié',
  communityGuidelinesIUnderstand: 'Compris',
  creatorBlocked: 'Créateur bloqué',
  blockConfirmTitle: 'Bloquer ce créateur ?',
  blockConfirmAction: 'Bloquer',
  // The template sits on its own line only for layout; no line break enters the text.
  blockConfirmBody: (name: string) =>
    `Vous ne verrez plus rien de ${name}. Vous pourrez le débloquer dans les paramètres.`,
  creatorUnblocked: 'Créateur débloqué',
  unblockAction: 'Débloquer',
  blockedListTitle: 'Créateurs bloqués',
  blockedListHint: 'Voir et débloquer les personnes bloquées',
  blockedListEmpty: 'Vous n’avez bloqué personne',
  // Zero is not special here: it gives a count of 0, while blockedListEmpty holds the separate
  // sentence for an empty list.
  blockedCountSub: (count: number) => `Bloqués : ${count}`,
};
