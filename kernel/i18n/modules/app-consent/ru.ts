/*
 * Russian consent wording for app requests, link-driven steps and reminder timing, in the formal
 * вы form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Quoting {app} and {name} in « » lets an inserted name stay uninflected, even after управлять,
 * which would otherwise need another case. The credits line says the app wants to spend them,
 * which is more explicit than the English-style "use".
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '«{app}» хочет использовать микрофон',
  camera: '«{app}» хочет использовать камеру',
  location: '«{app}» хочет знать, где вы находитесь',
  clipboard: '«{app}» хочет прочитать скопированное',
  credits: '«{app}» хочет тратить ваши кредиты',
  onlyOnce: 'Если разрешить, для этого приложения вопрос больше не появится.',
  allow: 'Разрешить',
  deny: 'Не разрешать',
  linkTask: 'Разрешить ссылке управлять «{app}» за вас?',
  typeStep: 'Ввести «{text}»',
  tapStep: 'Нажать «{name}»',
  useStep: 'Использовать «{name}»',
  placeStep: 'Нажать на место на странице',
  notifications: '«{app}» хочет присылать вам напоминания',
  onTime: 'Получать напоминания вовремя?',
  onTimeWhy:
    'Иначе они могут приходить с опозданием до часа. Разрешите это в настройках, которые сейчас откроются.',
};
