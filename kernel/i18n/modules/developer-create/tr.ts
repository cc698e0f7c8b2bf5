/*
 * Turkish texts for describing an app, paying credits to create it and hearing how the build went,
 * plus starter ideas with ready descriptions. The user is addressed informally throughout, so new
 * texts should keep forms such as 'uygulamanı' and 'kredin'.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * Turkish endings change with the sounds before them, so they are attached to fixed words and not
 * to placeholders: 'fikrini' after {name}, 'krediyle' after {cost}. Any name or number then fits
 * without adjusting a suffix. The hosting fragment brings its own comma for {extra}; 20 credits,
 * 50 needed and 10 for hosting give '20 kredin var. Gereken: 50, bunun 10 kredisi barındırma
 * için.'
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Bir fikirle başla',
  selectTemplate: '“{name}” fikrini kullan',
  nameLabel: 'Ad',
  namePlaceholder: 'Çay Zamanlayıcısı',
  promptLabel: 'Ne yapsın?',
  promptPlaceholder: 'Her çay türü için, sonunda gong çalan bir zamanlayıcı',
  emptyPromptToast: 'Önce uygulamanı anlat',
  promptLoadedToast: 'Açıklaman gönderilmeye hazır',
  customApp: 'Uygulamam',
  launchingToast: '{name} açılıyor…',
  createAction: '{cost} krediyle uygulama yap',
  studioAction: '“Oluştur”da aç',
  previewAction: 'Önizle',
  hostingCostExtra: ', bunun {cost} kredisi barındırma için',
  insufficientCreditsToast: '{current} kredin var. Gereken: {needed}{extra}.',
  creatingHint: 'Uygulaman yapılıyor. Bir dakika sürebilir. Çıkabilirsin, yine de tamamlanır.',
  deploySuccessToast: 'Uygulaman hazır',
  deployFailedToast: 'Uygulaman yapılamadı. Yerine bir önizleme açılıyor.',
  templates: {
    focusTimer: {
      name: 'Odak zamanlayıcısı',
      prompt:
        '25 dakika odaklı çalışma ve 5 dakika mola için, gonglu ve bugünkü turları sayan bir zamanlayıcı.',
    },
    habits: {
      name: 'Alışkanlıklar',
      prompt: 'İşaretlenecek günlük alışkanlıklar listesi, her birinin serisi ve aylık takvimle.',
    },
    tripMoney: {
      name: 'Gezi masrafları',
      prompt:
        'Gezideki arkadaşlar kimin ne ödediğini yazar. Sonunda kimin kime ne kadar borcu olduğu görünür.',
    },
    checklist: {
      name: 'Kontrol listesi',
      prompt:
        'Her sabah yeniden başlayan, büyük kutulu ve her şey bitince kutlayan bir kontrol listesi.',
    },
    familyTree: {
      name: 'Soy ağacı',
      prompt:
        'Adlar, doğum günleri ve herkes için kısa bir hikâye içeren, aranabilir bir soy ağacı.',
    },
    gifts: {
      name: 'Hediye fikirleri',
      prompt:
        'Herkes için fiyatı ve bağlantısıyla hediye fikirleri, bir de daha önce ne verildiği.',
    },
  },
};
