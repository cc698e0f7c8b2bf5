/*
 * Hindi labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * The two kinds differ by one word after क्रेडिट: खर्च for spending, जमा for credits received.
 * Swapping them would reverse the meaning.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'क्रेडिट की हाल की गतिविधि',
  loading: 'लोड हो रहा है…',
  empty: 'अभी कोई गतिविधि नहीं',
  sceneImage: 'इमेज बनाना',
  sceneMusic: 'संगीत बनाना',
  sceneComic: 'कॉमिक बनाना',
  sceneChat: 'असिस्टेंट से चैट',
  sceneRecharge: 'रीचार्ज',
  sceneVipBonus: 'सदस्यता बोनस',
  kindDebit: 'क्रेडिट खर्च',
  kindCredit: 'क्रेडिट जमा',
  defaultTitle: 'क्रेडिट गतिविधि',
  pointsUnit: 'क्रेडिट',
};
