import { cutText } from './cut-text';

const TECH_JARGON =
  /VOKT|Lumekit|A2UI|Web\s*Speech|Session\s*Exchange|SSVM|SSOT|LiteLLM|Tovrane|ZELK|BFF|Pocket(?!\w)|Host\s*Grant|沙箱|Sandbox|快速开发引擎|开发引擎|AppID|daraz_[\w-]+/i;

const APP_ID_TAG = /[(（]?\s*AppID\s*[:：]\s*[\w-]+\s*[)）]?/;
const ENGINE_WORD = /(?:VOKT|Lumekit|A2UI|Studio|沙箱|开发引擎)/;
const ENGINE_PHRASE = new RegExp(
  [
    /(?:基于\s*)?/,
    ENGINE_WORD,
    new RegExp(`(?:\\s*${ENGINE_WORD.source})*`),
    /(?:快速开发引擎|开发引擎|引擎|架构|容器|组件)?/,
    /(?:构建|生成|开发|运行|驱动)?/,
    /的?/,
    /(?:原生应用组件|应用组件)?/,
    new RegExp(`(?:\\s*${APP_ID_TAG.source})?`),
  ]
    .map((piece) => piece.source)
    .join(''),
  'gi',
);

/** Internal names, with what a person reads in their place: in a Chinese text, and in any other. */
const PLAIN_WORDS: readonly (readonly [RegExp, string, string])[] = [
  [/\bWeb\s*Speech\b/gi, '智能语音', 'voice'],
  [/\bSession\s*Exchange\b/gi, '状态同步', 'sync'],
  [/\bSandbox\b/gi, '独立环境', 'space'],
  [/\bTovrane\b/gi, '智能核心', 'core'],
  // Alone it is a word of everyday life, as in "BFF quiz".
  [/(?<=\b(?:the|our|from|by)\s+)BFF\b/gi, '服务', 'service'],
  [/\bLiteLLM\b/gi, '智能模型', 'model'],
  [/\bSSVM\b/gi, '运行环境', 'runtime'],
  [/\bHost\s*Grant\b/gi, '设备授权', 'device permission'],
];

/** In this order: each rule reads what the ones before it left. */
const REWRITES: readonly (readonly [RegExp, string])[] = [
  [/单文件(?:自包含)?(?:源码|代码|微应用|应用)?/g, '应用'],
  [/single[\s-]file(?:\s*(?:source|code|app))?/gi, 'app'],
  // With a version, or called a model: Claude Monet keeps his name.
  [
    /\b(?:DeepSeek|Claude|GPT)(?:-(?=[\w.-]*\d)[\w.-]+|\s+v?\d[\w.-]*|(?=\s*(?:模型|models?\b)))/gi,
    '',
  ],
  [/\((?:耗时|built in|completed in)\s*([\d.]+\s*s)\s*[·,]\s*\d+\s*tokens[^)]*\)/gi, '($1)'],
  // Only as a note beside something else: people may well speak of "my 100 tokens".
  [/[·,，|(（]\s*\d+\s*tokens?\b/gi, ''],
  [/tokens?\s*[:：]\s*\d+/gi, ''],
  [/原生应用组件/g, ''],
  [/应用组件/g, ''],
  [/native app component/gi, ''],
  [/(?:微应用|小程序)+$/, ''],
  [/微应用|小程序/g, '应用'],
  [/\b(?:microapp|miniapp|mini app|micro app)\b/gi, 'app'],
];

const LONGEST = 2000;

const LEADING_MARKS = /^[\s·,，。、:：\-_/\\|()（）]+/;
const TRAILING_MARKS = /[\s·,，。、:：\-_/\\|()（）]+$/;
const SAYS_NOTHING = /^(?:应用|微应用|智能引擎|安全隔离|app|smart engine|secure environment)$/i;

/**
 * Rewrites or strips the platform's internal words in toasts and titles; empty when nothing is left to say. For
 * display only, never for what is stored or sent back.
 */
export function sanitizeUserFacingText(raw: string | null | undefined): string {
  if (!raw) return '';
  // Before anything else: some rules look at each blank again and again.
  const text = cutText(raw.trim(), LONGEST);
  const chinese = isChinese(text);
  let plain = text
    // "Studio" alone is an ordinary word in the names that people give their works.
    .replace(ENGINE_PHRASE, (phrase) => (/^studio的?$/i.test(phrase) ? phrase : ''))
    .replace(new RegExp(APP_ID_TAG.source, 'gi'), '')
    .replace(/\bdaraz_[\w-]+\b/gi, '');
  for (const [term, chineseWord, englishWord] of PLAIN_WORDS) {
    plain = plain.replace(term, (match: string, at: number) =>
      chinese ? chineseWord : inCaseOf(match, at, englishWord),
    );
  }
  for (const [pattern, replacement] of REWRITES) plain = plain.replace(pattern, replacement);
  const bare = trimMarks(plain);
  return SAYS_NOTHING.test(bare) ? '' : bare;
}

export function containsTechJargon(text: string | null | undefined): boolean {
  return TECH_JARGON.test(text ?? '');
}

/** Japanese writes Chinese characters too, but beside its own. */
function isChinese(text: string): boolean {
  return /[\u3400-\u9fff]/.test(text) && !/[\u3040-\u30ff\uac00-\ud7af]/.test(text);
}

/** "Sandbox Racer" is a title and stays one; "the BFF" is no reason for a capital. */
function inCaseOf(match: string, at: number, word: string): string {
  const capital = at === 0 ? /^[A-Z]/ : /^[A-Z][a-z]/;
  return capital.test(match) ? word.charAt(0).toUpperCase() + word.slice(1) : word;
}

/** Drops the marks that a removed word leaves at the ends, but no bracket whose partner stays. */
function trimMarks(text: string): string {
  const head = LEADING_MARKS.exec(text)?.[0] ?? '';
  const rest = text.slice(head.length);
  const tail = TRAILING_MARKS.exec(rest)?.[0] ?? '';
  let core = rest.slice(0, rest.length - tail.length);
  for (const [open, close] of ['()', '（）'] as const) {
    let unclosed = 0;
    let unopened = 0;
    for (const char of core) {
      if (char === open) unclosed += 1;
      else if (char === close && unclosed > 0) unclosed -= 1;
      else if (char === close) unopened += 1;
    }
    if (unclosed > 0 && tail.includes(close as string)) core = `${core}${close}`;
    if (unopened > 0 && head.includes(open as string)) core = `${open}${core}`;
  }
  return core;
}
