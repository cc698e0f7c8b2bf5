/*
 * Russian wording for the credit price list, shaped by the key set of the English table, which is
 * imported as a type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The noun is declined by hand: "1 кредит" but "12 кредитов", and a rate of 2 would need
 * "кредита".
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Сколько это стоит',
  productionReady: 'Действует',
  pricingChat: 'Ответ ассистента',
  pricingChatRate: '1 кредит',
  pricingCot: 'Ответ с глубоким анализом',
  pricingCotRate: '1 кредит',
  pricingCode: 'Создание кода',
  pricingCodeRate: '12 кредитов',
  pricingRefine: 'Улучшение приложения',
  pricingRefineRate: '10 кредитов',
  pricingTip: 'Если ответ не пришёл, кредиты не списываются.',
};
