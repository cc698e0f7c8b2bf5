/*
 * Hindi benefits texts covering the tier check while it runs, when it fails, and when a retry
 * fails as well.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'सदस्यता के फ़ायदे',
  tierPending: 'आपका सदस्यता लेवल देखा जा रहा है',
  tierUnreached: 'आपके सदस्यता लेवल की पुष्टि नहीं हो सकी',
  tierRetryUnreached: 'सदस्यता लेवल की पुष्टि अब भी नहीं हो सकी। थोड़ी देर बाद फिर कोशिश करें',
};
