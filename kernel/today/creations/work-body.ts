import type { CreationWork } from '@/kernel/creation/works/creation-work';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';

type Tags = TextsOf<typeof TODAY_TEXTS>['row']['tags'];

const APP_LEAD =
  /^(?:微应用|小程序|应用|microapp|app)\s*·\s*(?:(?:已完成|生成完成|已就绪|completed|done)\s*·?\s*)?/i;
const BUILD_REPORT = /极速开发完成|耗时|\b(?:built|developed|generated) in\b/i;
const LAST_SEGMENT = /[·•-]([^·•-]+)$/;

const CATEGORIES: readonly (readonly [RegExp, keyof Tags])[] = [
  [/^(?:休闲娱乐$|休閒娛樂$|casual)/i, 'casual'],
  [/^(?:生活实用$|生活實用$|utilit|life)/i, 'utility'],
  [/^(?:效率工具$|productiv)/i, 'productivity'],
  [/^(?:智能应用$|智慧應用$|smart\s*app)/i, 'smartApp'],
];

/** What there is to read of a work below its title. Its kind and its status stand above that already. */
export function workBody(work: CreationWork, locale: LocaleCode): string {
  const parts = work.body.split(' · ');
  const words = parts.slice(parts.slice(0, 2).indexOf(work.statusLabel) + 1).join(' · ');
  return work.kind === 'coding' ? appBody(words, work.title, locale) : words;
}

function appBody(words: string, title: string, locale: LocaleCode): string {
  const said = words.replace(APP_LEAD, '').trim().replace(/^·\s*/, '').trim();
  if (said === title) return '';
  return BUILD_REPORT.test(said) ? reportBody(said, locale) : said;
}

/** The servers report in their own words how fast an app was made, and what it is for. */
function reportBody(report: string, locale: LocaleCode): string {
  const { instantGenerated, tags } = textsIn(locale, TODAY_TEXTS).row;
  const duration = /[\d.]+\s*s/.exec(report)?.[0];
  const segment = LAST_SEGMENT.exec(report)?.[1]?.trim();
  const known = segment && CATEGORIES.find(([words]) => words.test(segment))?.[1];
  const category = known ? tags[known] : segment;
  return [duration ? `${instantGenerated} (${duration})` : instantGenerated, category]
    .filter(Boolean)
    .join(' · ');
}
