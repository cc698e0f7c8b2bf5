/*
 * Turkish labels and assistant prompts about a single app, shaped by the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Each prompt puts {title} after a colon, because Turkish case endings change with the word and
 * could not be fixed for every name.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'bu uygulama',
  copilotTitle: 'Asistan',
  optGuide: 'Nasıl kullanılır?',
  optAnalyze: 'Ne işe yarar?',
  optRefine: 'Daha iyi yap',
  promptGuide: 'Bana nasıl kullanıldığını göster: {title} (uygulama kimliği: {id}).',
  promptAnalyze: 'Şuna yakından bak: {title}. Ne işe yarıyor, nesi eksik?',
  promptRefine: 'Daha iyi yapmama yardım et: {title}. Önce neyi değiştirirdin?',
  refineApp: 'Uygulamayı iyileştir',
  openAssistant: 'Bu uygulama için yardım',
};
