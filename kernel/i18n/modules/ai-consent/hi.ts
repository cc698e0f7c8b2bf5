import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'AI को भेजें?',
  body: 'आपने AI सेवा के साथ शेयर करना बंद किया है। जवाब देने के लिए उसे आपका मैसेज पढ़ना होगा।',
  agree: 'सहमत हूँ, भेजें',
};
