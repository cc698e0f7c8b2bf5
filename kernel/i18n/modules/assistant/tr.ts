/*
 * Holds the Turkish assistant texts in one typed object, with the assistant's own instructions
 * under chat.prompt and the user's wording in the groups after it. Both are addressed with the
 * informal sen. The English definition fixes the keys at compile time, and no import remains in
 * the running code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * In resendNotice the ending “ye” is attached after the closing quote of “Tekrar dene” and depends
 * on that label's last vowel, so a renamed button may need another ending as well as the new name.
 * The curly apostrophe before endings, as in “JSON’u”, also keeps the string literal open. The
 * JSON must follow the colon of blocks, since “bu JSON” refers to what comes next.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Sen Orvanta’nın asistanısın. İnsanlar bu uygulamada sohbet eder, görsel, müzik, video ve küçük uygulamalar yapar, not ve yapılacaklar tutar. Sıcak, açık ve kısa ol; kullanıcının dilinde yanıtla.',
      thread: {
        chat: 'Soruları yanıtla, planlamaya ve üretmeye yardım et. İstek net değilse tek bir kısa soru sor.',
        improve:
          'Bu sohbet Orvanta’yı daha iyi yapmak için. Her isteği sonraki adımlarıyla net bir öneriye dönüştür ve bir şeyin zaten değiştiğini asla söyleme.',
        notifs:
          'Bu sohbet bildirimler ve hatırlatıcılar hakkında. Ne anlama geldiklerini ve sırada ne olduğunu açıkla.',
        swarm:
          'Soruya birkaç açıdan bak, her birini uzmanının adıyla yaz ve ortak bir öneriyle bitir.',
      },
      blocks:
        'Markdown ile yaz. Düğmeler veya kartlar sözcüklerden daha yararlı olduğunda, kod bloğu olmadan ve yalnızca gereken bloklarla sadece bu JSON’u gönder. Bir uygulamayı yalnızca kimliği sana verildiyse an:',
    },
    resendNotice: 'Bu mesaj hâlâ yanıt bekliyor. Yeniden göndermek için “Tekrar dene”ye dokun.',
  },
  conversation: {
    title: 'Sohbet',
    pickTitle: 'Sohbet bulunamadı',
    pickBody: 'Bu bağlantı bilinen bir sohbete gitmiyor. Tüm sohbetlerin asistanda.',
    pickAction: 'Asistanı aç',
    pickActionReading: 'Tüm sohbetlerinle asistanı aç',
  },
  send: {
    stillReplying: 'Bir saniye, yanıt hâlâ yazılıyor',
    warmingUp: 'Asistan hazırlanıyor, birazdan tekrar dene',
  },
  sections: {
    railLabel: 'Sohbetler ve araçlar',
    label: { history: 'Geçmiş', feedback: 'Geri bildirim', more: 'Daha fazla' },
  },
  historySection: {
    listA11y: 'Önceki sohbetlerin',
    blankTitle: 'Henüz sohbet yok',
    blankBody: 'Bir mesaj gönder, burada görünecek.',
    backLabel: 'Tüm sohbetler',
    detailA11y: 'Bu sohbetin tamamı',
  },
  moreSection: {
    prefsTitle: 'Tercihler',
    fabLabel: 'Asistan düğmesi',
    fabHint: 'Asistan her ekranda bir dokunuş uzağında',
    hapticLabel: 'Titreşim',
    hapticHint: 'Bir şeye bastığında hafif titreşim',
    aboutTitle: 'Asistan hakkında',
    aboutBody: [
      'Asistan hata yapabilir. Önemli olanı kontrol et.',
      'Sohbetlerin yalnızca senin hesabında tutulur.',
    ],
  },
};
