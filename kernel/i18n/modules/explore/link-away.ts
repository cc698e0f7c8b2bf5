import type { LocaleText } from '@/kernel/i18n/translate';

/** Shown when a link leads to content that can't be opened. */
export const LINK_AWAY: LocaleText = {
  en: 'This content can’t be opened right now',
  zh: '暂时无法打开这条内容',
  'zh-Hant': '目前無法開啟這則內容',
  de: 'Dieser Inhalt lässt sich gerade nicht öffnen',
  ja: 'このコンテンツは現在開けません',
  fr: 'Impossible d’ouvrir ce contenu pour le moment',
  es: 'No se puede abrir este contenido ahora',
  ar: 'يتعذّر فتح هذا المحتوى الآن',
  ko: '지금은 이 콘텐츠를 열 수 없어요',
  pt: 'Não é possível abrir este conteúdo agora',
  it: 'Impossibile aprire questo contenuto al momento',
  nl: 'Deze inhoud kan nu niet worden geopend',
  ru: 'Сейчас не удаётся открыть этот материал',
  hi: 'यह सामग्री अभी नहीं खुल सकती',
  sv: 'Det här innehållet kan inte öppnas just nu',
  tr: 'Bu içerik şu anda açılamıyor',
  id: 'Konten ini belum bisa dibuka saat ini',
  no: 'Dette innholdet kan ikke åpnes akkurat nå',
  th: 'ยังเปิดเนื้อหานี้ไม่ได้ในขณะนี้',
  vi: 'Hiện chưa mở được nội dung này',
};
