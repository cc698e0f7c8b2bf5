/*
 * Turkish wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The ending in %10’u follows the spoken number, so another rate may need another suffix.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Satış başına {pts} kredi senin',
  activeShareRules:
    '• Biri bir yıllığına aldığında {pts} kredi senin\n• İçinde yapay zekâya harcananın %10’u\n• Kredilerle içerik oluşturabilir ya da VIP süresi alabilirsin',
};
