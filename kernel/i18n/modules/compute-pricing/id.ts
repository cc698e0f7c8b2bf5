/*
 * Indonesian text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * pricingTip tells users that a reply which never arrives deducts no credits. It is a statement
 * about billing, so it must match how charging behaves.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Berapa biayanya',
  productionReady: 'Berlaku',
  pricingChat: 'Balasan asisten',
  pricingChatRate: '1 kredit',
  pricingCot: 'Balasan dengan pemikiran mendalam',
  pricingCotRate: '1 kredit',
  pricingCode: 'Pembuatan kode',
  pricingCodeRate: '12 kredit',
  pricingRefine: 'Penyempurnaan aplikasi',
  pricingRefineRate: '10 kredit',
  pricingTip: 'Kalau balasannya tidak sampai, kredit tidak terpotong.',
};
