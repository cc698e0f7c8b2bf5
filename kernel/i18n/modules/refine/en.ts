/*
 * Defines the English prompt for rewriting a message as one clear request, with a context sentence
 * chosen by where the message belongs.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The trailing spaces separate the joined sentences, and "it" in the instruction needs "The
 * message" named before it.
 */
export const REFINE_TEXTS = defineTexts('refine', {
  /** Each of the first four stands right before the instruction. */
  createWithKind: 'The message asks for a creation of the kind “{kind}”. ',
  createDefault: 'The message asks for something to be created. ',
  noteChat: 'The message belongs to a chat about one of the user’s notes. ',
  assistantChat: 'The message is for an assistant. ',
  instruction:
    'Rewrite it as one clear and complete request in the same language. Keep every wish, fact, name, number and link, add nothing of your own, and do not carry it out. Use fewer than 8000 characters. Reply with the rewritten request alone, without quotation marks or comments.',
});
