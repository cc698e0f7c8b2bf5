import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: '料金の目安',
  productionReady: '現在',
  pricingChat: 'アシスタントの返信',
  pricingChatRate: '1クレジット',
  pricingCot: 'じっくり考えた返信',
  pricingCotRate: '1クレジット',
  pricingCode: 'コード生成',
  pricingCodeRate: '12クレジット',
  pricingRefine: 'アプリの改良',
  pricingRefineRate: '10クレジット',
  pricingTip: '返信が届かなかったときは、クレジットは減りません。',
};
