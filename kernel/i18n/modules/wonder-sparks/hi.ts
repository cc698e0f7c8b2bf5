/*
 * Hindi labels and toasts for the daily ideas, covering where an idea can lead and how it is saved
 * or taken out.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The pouch is पोटली in kept, toastKept, toastReleased and tooLong, so these four must change
 * together.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'बनाने जाएँ',
  routeDiscover: 'देखें',
  routeInsights: 'ब्रीफ़ पढ़ें',
  routeMarket: 'ऐप खोलें',
  brief: 'आइडिया',
  toastSeeded: 'आइडिया लिखने के बॉक्स में है, बदलें और शुरू करें',
  keep: 'सेव करें',
  kept: 'पोटली में',
  toastKept: 'पोटली में सेव हो गया',
  toastReleased: 'पोटली से निकाला गया',
  undo: 'पहले जैसा करें',
  almanacTitle: 'आज के आइडिया',
  almanacSub: 'आज के तीन, पहला “कमाल” में है',
  almanacMore: 'नए आइडिया',
  almanacSheetSub: 'अपना रास्ता चुनें',
  capsuleToastLaunched: 'प्लान लिखने के बॉक्स में है',
  tooLong: 'यह प्रॉम्प्ट पोटली के लिए बहुत लंबा है',
};
