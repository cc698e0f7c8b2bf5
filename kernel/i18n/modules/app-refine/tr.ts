/*
 * Turkish wording for improving an app with credits, covering the request, its price and the
 * outcome, type-checked against the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * In submitBtn the case ending sits on "krediye" rather than on the number, so {cost} can take any
 * value: 5 gives "5 krediye iyileştir". Attaching a suffix to the placeholder would break vowel
 * harmony for some numbers.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Bu uygulama',
  ownerBadge: 'Senin',
  balance: '{credits} kredi',
  placeholder: 'Neyi daha iyi yapsın?',
  submitBtn: '{cost} krediye iyileştir',
  resetBtn: 'Orijinal',
  resetA11y: 'Orijinal uygulamaya dön',
  defaultPrompt: 'Modern bir görünüm ve AI ipuçları',
  addTag: 'Ekle: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: '{cost} kredi gerekiyor, sende {balance} var',
  deductedToast: '{cost} kredi kullanıldı',
  refinementSubmitted: 'Bu uygulamayı az önce iyileştirdim: {prompt}',
  evolvedToast: 'Uygulaman iyileştirildi',
  resetSuccessToast: 'Uygulama orijinaline döndü',
  directExecute: 'Şimdi yap',
  clearBtn: 'Temizle',
  notedToast:
    'Bu henüz yapılamıyor. Yalnızca uygulamaya not edildi, kredi düşülmedi. Eklenebilecekler: {features}.',
};
