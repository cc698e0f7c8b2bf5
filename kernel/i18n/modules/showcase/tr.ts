/*
 * Turkish showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * "gün" stays singular after a number in Turkish (1 gün, 5 gün), so the one daysUnit entry is
 * enough. Do not turn it into the plural "günler" to match the English "days".
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Tatil Planlayıcı',
    ledger: 'Akıllı Hesap Defteri',
    todo: 'Görev Yöneticisi',
    current: 'Geçerli Uygulama',
  },
  domains: {
    finance: 'Kişisel finans ve bütçe',
    focus: 'Zaman yönetimi ve odaklanma',
    tasks: 'Görevler ve notlar',
    music: 'Müzik ve ses',
    art: 'İlham ve görsel sanat',
    calc: 'Hesaplama ve bilimsel araçlar',
  },
  evolution: {
    defaultRequirement: 'Uygulamanın işlevlerini ve kullanımını iyileştir',
    defaultMemoItem: 'Taze gıda ve meyve al',
    toastChart: 'İstatistik paneli güncellendi',
    toastExport: 'CSV raporu dışa aktarılıyor...',
    daysUnit: 'gün',
  },
};
