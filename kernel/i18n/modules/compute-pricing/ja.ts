/*
 * Japanese text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The unit follows the digits without a space, as in '12クレジット', and has no separate plural form.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: '料金の目安',
  productionReady: '現在',
  pricingChat: 'アシスタントの回答',
  pricingChatRate: '1クレジット',
  pricingCot: 'じっくり思考の回答',
  pricingCotRate: '1クレジット',
  pricingCode: 'コード生成',
  pricingCodeRate: '12クレジット',
  pricingRefine: 'アプリの改良',
  pricingRefineRate: '10クレジット',
  pricingTip: '回答が届かなかったときは、クレジットは減りません。',
};
