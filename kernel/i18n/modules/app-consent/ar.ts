/*
 * Holds the Arabic wording for an app's permission requests, the allow and deny choices, and the
 * steps a link would perform.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * The tokens {app}, {text} and {name} must stay exactly as written, in Latin letters, even though
 * the surrounding sentence runs right to left.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: 'يريد «{app}» استخدام الميكروفون',
  camera: 'يريد «{app}» استخدام الكاميرا',
  location: 'يريد «{app}» معرفة موقعك',
  clipboard: 'يريد «{app}» قراءة ما نسخته',
  credits: 'يريد «{app}» استخدام رصيدك',
  onlyOnce: 'إذا سمحت، فلن تُسأل مجددًا عن هذا التطبيق.',
  allow: 'السماح',
  deny: 'عدم السماح',
  linkTask: 'هل تسمح لرابط باستخدام «{app}» نيابةً عنك؟',
  typeStep: 'كتابة «{text}»',
  tapStep: 'الضغط على «{name}»',
  useStep: 'استخدام «{name}»',
  placeStep: 'الضغط على موضع في الصفحة',
  notifications: 'يريد «{app}» إرسال تذكيرات إليك',
  onTime: 'هل تريد وصول التذكيرات في موعدها؟',
  onTimeWhy: 'وإلا فقد تتأخر حتى ساعة. اسمح بذلك في الإعدادات التي ستُفتح الآن.',
};
