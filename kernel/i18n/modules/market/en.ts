/*
 * English app center title, registered under 'market'; translations take their type from it.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const MARKET_TEXTS = defineTexts('market', {
  title: 'App Center',
});
