/*
 * Turkish consent wording for app requests, link-driven steps and reminder timing, in the informal
 * second person.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Case endings hang on a fixed noun after the placeholder, as in “{name}” öğesine and “{app}”
 * uygulamasını. Attached to the name itself, they would have to change with its vowels, which a
 * fixed string cannot do.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” mikrofonu kullanmak istiyor',
  camera: '“{app}” kamerayı kullanmak istiyor',
  location: '“{app}” nerede olduğunu bilmek istiyor',
  clipboard: '“{app}” kopyaladığın şeyi okumak istiyor',
  credits: '“{app}” kredilerini kullanmak istiyor',
  onlyOnce: 'İzin verirsen bu uygulama için bir daha sorulmaz.',
  allow: 'İzin ver',
  deny: 'İzin verme',
  linkTask: 'Bir bağlantı “{app}” uygulamasını senin yerine kullansın mı?',
  typeStep: '“{text}” yaz',
  tapStep: '“{name}” öğesine dokun',
  useStep: '“{name}” öğesini kullan',
  placeStep: 'Sayfada bir yere dokun',
  notifications: '“{app}” sana hatırlatıcı göndermek istiyor',
  onTime: 'Hatırlatıcılar zamanında gelsin mi?',
  onTimeWhy: 'Yoksa bir saate kadar gecikebilirler. Şimdi açılacak ayarlarda izin ver.',
};
