import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'AIに送信しますか？',
  body: 'AIサービスとの共有はオフになっています。回答するには、AIがメッセージを読む必要があります。',
  agree: '同意して送信',
};
