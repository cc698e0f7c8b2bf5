/*
 * Holds the English wording for blocked words, the community guidelines, and blocking or
 * unblocking creators. Texts that name a word, a creator or a count are functions; the rest are
 * fixed strings, apart from the guidelines, which form a list of title and body pairs.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * communityGuidelinesRules is an array, so its entries have no keys and are told apart by position
 * alone. Keep the entry on broken rules last: it speaks of the consequences of the rules before
 * it. Each entry needs both a title and a body.
 */
export const MODERATION_TEXTS = defineTexts('moderation', {
  blockedToast: 'Your message contains a word that isn’t allowed here',
  // Repeats the word back to the user exactly as passed in. Where the word is unknown or should
  // not be shown, blockedToast says the same without it.
  blockedWithWord: (word: string) => `The word “${word}” isn’t allowed here`,
  guidelineFootnote: 'What you create must follow the community guidelines',
  publishComplianceNote: 'By publishing, you agree to the community guidelines',
  communityGuidelinesTitle: 'Community guidelines',
  communityGuidelinesSub: 'So that everyone feels welcome here',
  communityGuidelinesRules: [
    { title: 'Be kind', body: 'No harassment, hate or threats against anyone.' },
    {
      title: 'Keep people safe',
      body: 'No sexual content, no glorified violence and nothing that puts children or others in danger.',
    },
    {
      title: 'Share what is yours',
      body: 'Use only what you made or may use. Don’t imitate real people without their consent.',
    },
    { title: 'Be honest', body: 'No scams, no spam, and nothing made to mislead others.' },
    {
      title: 'If rules are broken',
      body: 'We take the work down. Whoever keeps breaking the rules may lose their account.',
    },
  ],
  communityGuidelinesContactLabel: 'Questions or reports',
  contactEmailCopied: 'Email address copied',
  copy: 'Copy',
  copied: 'Copied',
  communityGuidelinesIUnderstand: 'Got it',
  creatorBlocked: 'Creator blocked',
  blockConfirmTitle: 'Block this creator?',
  blockConfirmAction: 'Block',
  // The name lands in the middle of a sentence, so it must not be empty. The promise that
  // unblocking is possible in settings goes with blockedListTitle and unblockAction.
  blockConfirmBody: (name: string) =>
    `You won’t see anything from ${name} anymore. You can unblock them in settings.`,
  creatorUnblocked: 'Creator unblocked',
  unblockAction: 'Unblock',
  blockedListTitle: 'Blocked creators',
  blockedListHint: 'See and unblock the people you’ve blocked',
  blockedListEmpty: 'You haven’t blocked anyone',
  // The number follows a colon, so the line needs no singular or plural form: 0, 1 and 12 all read
  // correctly.
  blockedCountSub: (count: number) => `Blocked: ${count}`,
});
