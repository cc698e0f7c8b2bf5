import { cutAtWord, cutText } from '@/kernel/i18n/cut-text';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';

/** A list number at the start, which is removed. "3D" and "16:9" are part of the wish and stay. */
const LIST_NUMBER = /^[\d一二三四五六七八九十]+\s*(?:、|[.：:-](?=\s|\p{Script=Han}))[、.：:\s-]*/u;
const REQUEST =
  /^(?:请帮我|帮我|请|帮)?(?:开发|做|制作|生成|绘制|创作|设计|写|画)(?:一款|一个|个|张|幅|首|支|本|部|套)?/;
const LABEL = /^(?:风格|要求|提示词|Prompt)[:：\s]*/i;
/** The line goes on to describe what it wants. */
const DETAILS = /基本功能|需求：|技术栈/;

const KNOWN_APPS = [
  '喝水打卡',
  '饮水打卡',
  '费用分摊',
  '家族族谱',
  '贷款计算',
  '宠物散步',
  '遛狗打卡',
  '番茄钟',
  '心流专注',
  '记账本',
  '任务清单',
  '2048小游戏',
  '贪吃蛇游戏',
];

const SHORT_TITLE = 28;
const CUT_TITLE = 26;

/** What a wish is about, without the words that wish it. Empty when that can't be told. */
export function titleFromPrompt(prompt: string | null | undefined, isApp: boolean): string {
  const wish = sanitizeUserFacingText(prompt);
  const line = wish.split('\n', 1)[0]?.trim() ?? '';
  if (!line) return '';
  const known = isApp ? firstKnownApp(wish) : undefined;
  if (known) return known;
  const subject = line.replace(LIST_NUMBER, '').replace(REQUEST, '').replace(LABEL, '').trim();
  const isTitle = subject.length >= 2 && subject.length <= SHORT_TITLE && !DETAILS.test(subject);
  const title = cleanAppNomenclature(isTitle ? subject : subject || line);
  return isTitle ? title : shorten(title);
}

function shorten(title: string): string {
  const cut = cutAtWord(title, CUT_TITLE);
  return cut === cutText(title, CUT_TITLE) ? cut : `${cut}…`;
}

function firstKnownApp(wish: string): string | undefined {
  const named = KNOWN_APPS.filter((name) => wish.includes(name));
  return named.sort((one, other) => wish.indexOf(one) - wish.indexOf(other))[0];
}
