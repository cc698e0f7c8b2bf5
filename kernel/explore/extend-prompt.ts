/**
 * Words a request for a new creation that builds on an existing piece, in the language of the
 * given locale. A table maps locale keys to templates; the exported function picks one and sets
 * title and text into it as they are. A locale without an entry gets the English wording.
 */
type Template = (title: string, text: string) => string;

/**
 * English has no key in the table, so 'en' reaches it by the same fallback as an unlisted locale.
 */
const ENGLISH: Template = (title, text) => `Extend creation based on "${title}": ${text}`;

const TEMPLATES: Readonly<Record<string, Template>> = {
  zh: (title, text) => `基于「${title}」进行延伸创作：${text}`,
  'zh-Hant': (title, text) => `基於「${title}」進行延伸創作：${text}`,
  ja: (title, text) => `「${title}」に基づいて派生創作を展開：${text}`,
  de: (title, text) => `Erweiterte Kreation basierend auf „${title}“: ${text}`,
  fr: (title, text) => `Développer la création basée sur « ${title} » : ${text}`,
  ru: (title, text) => `Развить творческую работу на основе «${title}»: ${text}`,
  ko: (title, text) => `"${title}" 기반으로 확장 창작 진행: ${text}`,
  es: (title, text) => `Extender la creación basada en "${title}": ${text}`,
  pt: (title, text) => `Estender a criação com base em "${title}": ${text}`,
  it: (title, text) => `Espandi la creazione basata su "${title}": ${text}`,
  nl: (title, text) => `Creatie uitbreiden op basis van "${title}": ${text}`,
  ar: (title, text) => `توسيع الإبداع بناءً على "${title}": ${text}`,
  hi: (title, text) => `"${title}" पर आधारित रचना का विस्तार करें: ${text}`,
  sv: (title, text) => `Bygg vidare på skapandet baserat på "${title}": ${text}`,
  tr: (title, text) => `"${title}" temelinde genişletilmiş yaratım: ${text}`,
  id: (title, text) => `Kembangkan kreasi berdasarkan "${title}": ${text}`,
  no: (title, text) => `Videreutvikle skapelsen basert på "${title}": ${text}`,
  th: (title, text) => `ต่อยอดการสร้างสรรค์จาก "${title}": ${text}`,
  vi: (title, text) => `Phát triển sáng tạo dựa trên "${title}": ${text}`,
};

/** What the studio is asked for when somebody wants something like a piece they have seen. */
export function formatExtendCreationPrompt(locale: string, title: string, text: string): string {
  // The match is exact: 'pt' finds its template, while 'pt-BR' gets English. The own-key test
  // keeps out inherited names: a bare lookup of 'toString' would return a function that is no
  // template.
  const template = Object.hasOwn(TEMPLATES, locale) ? TEMPLATES[locale] : undefined;
  return (template ?? ENGLISH)(title, text);
}
