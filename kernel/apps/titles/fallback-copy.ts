import type { LocaleCode } from '@/kernel/i18n/locale';

/** An app as a screen shows it in one language. */
export interface LocalizedAppCopy {
  title: string;
  summary: string;
}

/**
 * Title and summary for an app that has none. These are kept apart from the usual texts because titles are compared
 * with them in every language, and a browser loads only the texts of one.
 */
export const DEFAULT_APP_FALLBACK: Readonly<Record<LocaleCode, LocalizedAppCopy>> = {
  en: { title: 'Custom Native App', summary: 'Native interactive tool' },
  zh: { title: '专属定制应用', summary: '原生交互工具' },
  'zh-Hant': { title: '專屬定制應用', summary: '原生交互工具' },
  ja: { title: 'カスタムネイティブアプリ', summary: 'ネイティブ対話ツール' },
  ko: { title: '맞춤형 네이티브 앱', summary: '네이티브 상호작용 도구' },
  es: { title: 'App Nativa Personalizada', summary: 'Herramienta interactiva nativa' },
  fr: { title: 'Application Native Personnalisée', summary: 'Outil interactif natif' },
  de: { title: 'Individuelle Native App', summary: 'Natives interaktives Tool' },
  pt: { title: 'App Nativo Personalizado', summary: 'Ferramenta interativa nativa' },
  ar: { title: 'تطبيق أصلي مخصص', summary: 'أداة تفاعلية أصلية' },
  it: { title: 'App Nativa Personalizzata', summary: 'Strumento interattivo nativo' },
  nl: { title: 'Aangepaste Native App', summary: 'Interactieve native tool' },
  ru: { title: 'Нативное приложение на заказ', summary: 'Интерактивный инструмент' },
  hi: { title: 'कस्टम नेटिव ऐप', summary: 'नेटिव इंटरैक्टिव टूल' },
  sv: { title: 'Anpassad inbyggd app', summary: 'Inbyggt interaktivt verktyg' },
  tr: { title: 'Özel Yerel Uygulama', summary: 'Yerel etkileşimli araç' },
  id: { title: 'Aplikasi Native Khusus', summary: 'Alat interaktif native' },
  no: { title: 'Tilpasset innebygd app', summary: 'Interaktivt innebygd verktøy' },
  th: { title: 'แอปเนทีฟที่กำหนดเอง', summary: 'เครื่องมือโต้ตอบเนทีฟ' },
  vi: { title: 'Ứng dụng Native Tùy chỉnh', summary: 'Công cụ tương tác native' },
};
