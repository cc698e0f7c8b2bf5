/*
 * Indonesian wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The -nya endings stand for the app, which the rules do not name, so context must supply it.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Kamu dapat {pts} kredit per penjualan',
  activeShareRules:
    '• {pts} kredit untukmu tiap kali ada yang membelinya setahun\n• 10% dari yang dibelanjakan pengguna untuk AI di dalamnya\n• Kredit bisa dipakai untuk membuat karya atau waktu VIP',
};
