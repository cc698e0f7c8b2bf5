/*
 * Words the line above a list of recommended apps and the reason given for an app in it. Both come
 * in a form that names a field and in forms that don't, and the caller decides which one is true
 * of its picks.
 */
import { inReplyLanguage, type ReplyTexts } from './reply-language';

const SUMMARIES: ReplyTexts<{ any: string; inDomain: (domain: string) => string }> = {
  en: {
    any: 'Based on your preferences and intent, here are recommended ready-to-use apps:',
    inDomain: (domain) => `Matched premium apps tailored for your "${domain}" scenarios:`,
  },
  zh: {
    any: '根据您的具体意图与偏好习惯，AI 助理为您量身推荐以下即开即用的优质应用：',
    inDomain: (domain) => `已为您精准匹配到契合「${domain}」场景的高品质应用：`,
  },
  'zh-Hant': {
    any: '根據您的具體意圖與偏好習慣，AI 助理為您量身推薦以下即開即用的優質應用：',
    inDomain: (domain) => `已為您精準匹配到契合「${domain}」場景的高品質應用：`,
  },
};

const REASONS: ReplyTexts<{
  domain: (domain: string) => string;
  pref: string;
  featured: string;
}> = {
  en: {
    domain: (domain) => `Tailored to your "${domain}" core workflow and intent`,
    pref: 'Aligned with your recent activity and frequent preferences',
    featured: 'Curated top-tier app · Instant launch',
  },
  zh: {
    domain: (domain) => `契合您的「${domain}」核心诉求与操作心流`,
    pref: '契合您的高频使用偏好与近期场景',
    featured: '官方高分精选应用 · 开箱即用',
  },
  'zh-Hant': {
    domain: (domain) => `契合您的「${domain}」核心訴求與操作心流`,
    pref: '契合您的高頻使用偏好與近期場景',
    featured: '官方高分精選應用 · 開箱即用',
  },
};

export function formatRecommendationSummary(domain?: string, locale?: string): string {
  const { any, inDomain } = inReplyLanguage(SUMMARIES, locale);
  // A missing or empty field gives the general line, so the text never shows empty quotes.
  return domain ? inDomain(domain) : any;
}

export function formatRecommendationReason(
  kind: 'domain' | 'pref' | 'featured',
  domain = '',
  locale?: string,
): string {
  const texts = inReplyLanguage(REASONS, locale);
  // Just the "domain" reason is a function and uses the name; the others are returned as they
  // stand. A caller that asks for "domain" must pass the name, since the default is an empty
  // string and would be shown between the quotes.
  return kind === 'domain' ? texts.domain(domain) : texts[kind];
}
