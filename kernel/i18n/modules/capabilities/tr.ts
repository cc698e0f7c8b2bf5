/*
 * Turkish texts for quick actions and device features, speaking to the user in the informal sen
 * form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * noteFailed and noteSynced both mention the cloud, so they describe the upload and leave open
 * whether the note exists elsewhere. describeImage asks for an analysis of information, subjects
 * and scene, and its wording is an instruction whose detail shapes what comes back.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Bugün zaten check-in yaptın',
  habitCheckinSuccess: 'Check-in yapıldı',
  focusSuccess: 'Odaklanma süresi kaydedildi',
  taskSuccess: 'Görev tamamlandı',
  noteFailed: 'Not buluta kaydedilemedi',
  noteSynced: 'Not buluta kaydedildi',
  confirm: 'Tamam',
  cancel: 'İptal',
  pleaseSelect: 'Bir seçenek belirle',
  biometricPrompt: 'Sen olduğunu doğrula',
  biometricFallback: 'Ekran kilidini kullan',
  signInRequired: 'Devam etmek için giriş yap',
  actionSubmitFailed: 'Gönderilemedi. Tekrar dene',
  serverFormatError: 'Bizden kaynaklanan bir sorun oluştu. Daha sonra tekrar dene',
  networkNotConnected: 'Çevrimdışısın. Bağlantını kontrol et',
  noteTitle: 'Hızlı Not',
  describeImage:
    'Lütfen bu görseldeki önemli bilgileri, özneleri ve sahneyi ayrıntılı olarak analiz edip açıkla.',
  alarms: 'Hatırlatıcılar',
  silentAlarms: 'Sessiz hatırlatıcılar',
  saveImage: 'Görseli kaydet',
};
