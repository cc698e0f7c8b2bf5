/*
 * German wording for improving an app in exchange for credits, from the request field through the
 * charge to the result or a return to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * The `balance` text takes {credits}, while the slot named {balance} belongs to
 * insufficientCreditsToast. With cost 30 and balance 12 that toast reads: Das kostet 30 Credits,
 * du hast 12.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Diese App',
  ownerBadge: 'Deine',
  balance: '{credits} Credits',
  placeholder: 'Was soll sie besser machen?',
  submitBtn: 'Für {cost} Credits verbessern',
  resetBtn: 'Original',
  resetA11y: 'Zur ursprünglichen App zurück',
  defaultPrompt: 'Ein modernes Aussehen und AI-Tipps',
  addTag: 'Hinzufügen: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Das kostet {cost} Credits, du hast {balance}',
  deductedToast: '{cost} Credits verbraucht',
  refinementSubmitted: 'Ich habe gerade diese App verbessert: {prompt}',
  evolvedToast: 'Deine App wurde verbessert',
  resetSuccessToast: 'Die App ist wieder im Original',
  directExecute: 'Gleich umsetzen',
  clearBtn: 'Leeren',
  notedToast:
    'Das geht noch nicht. Es ist nur in der App notiert und kostet nichts. Möglich sind: {features}.',
};
