/*
 * Gives the fixed wording for system capabilities and builds the assistant's storyboard prompt.
 * Short texts are looked up by key in the table of the language; the prompt is put together from
 * two templates. Without a locale, both paths take the active language at the time of the call.
 */
import { activeLocale } from './active-locale';
import { CAPABILITIES_TEXTS } from './english/capabilities';
import { normalizeSupportedLocale } from './locale';
import { textsIn } from './texts';
import { interpolate } from './translate';

export type SystemCapKey = keyof typeof CAPABILITIES_TEXTS.english;

/** What the app says, or answers a page, when a micro-app uses the phone or the platform. */
export function getSystemCapText(key: SystemCapKey, locale: string = activeLocale()): string {
  return textsIn(locale, CAPABILITIES_TEXTS)[key];
}

/**
 * An undefined locale is passed on as it is, and the default of getSystemCapText then puts in the
 * active language.
 */
export function resolveDefaultNoteTitle(locale?: string): string {
  return getSystemCapText('noteTitle', locale);
}

export function resolveDefaultImageDescribePrompt(locale?: string): string {
  return getSystemCapText('describeImage', locale);
}

/** What the assistant is told; in the other languages it is told in English to answer in the user's. */
const STORYBOARD_PROMPTS = {
  en: {
    prompt:
      "You are a veteran film director and storyboard screenwriter. For the user's topic, output a professional storyboard script specifying Shot Size, Camera Movement, Visual Description, Audio/Dialogue, and Actor Emotion{scenes}. Respond in the user's language.",
    scenes: ', please generate exactly {count} scenes',
  },
  zh: {
    prompt:
      '你是一位资深电影导演与分镜头编剧，请针对用户的主题，输出包含【景别、运镜、画面内容、声音/台词、演员情绪】的标准分镜头脚本{scenes}。',
    scenes: '，请生成恰好 {count} 个分镜场景',
  },
  'zh-Hant': {
    prompt:
      '你是一位資深電影導演與分鏡頭編劇，請針對使用者的主題，輸出包含【景別、運鏡、畫面內容、聲音/台詞、演員情緒】的標準分鏡頭腳本{scenes}。',
    scenes: '，請生成恰好 {count} 個分鏡場景',
  },
  ja: {
    prompt:
      'あなたはベテランの映画監督であり絵コンテ作家です。ユーザーのテーマについて、【ショットサイズ、カメラワーク、画面の内容、音声・セリフ、俳優の感情】を含む標準的な絵コンテ脚本を出力してください{scenes}。日本語で回答してください。',
    scenes: '。ちょうど {count} 個のシーンを作成してください',
  },
  ko: {
    prompt:
      '당신은 베테랑 영화감독이자 스토리보드 작가입니다. 사용자의 주제에 대해 【샷 크기, 카메라 움직임, 화면 내용, 소리/대사, 배우의 감정】을 담은 표준 스토리보드 대본을 출력해 주세요{scenes}. 한국어로 답변해 주세요.',
    scenes: '. 정확히 {count}개의 장면을 만들어 주세요',
  },
};

export function resolveStoryboardSystemPrompt(
  sceneCount: number,
  locale: string = activeLocale(),
): string {
  const code = normalizeSupportedLocale(locale);
  // A language without its own prompt, such as German, takes the English one. The cast only
  // satisfies the type: the entries share one shape.
  const { prompt, scenes } = STORYBOARD_PROMPTS[code in STORYBOARD_PROMPTS ? (code as 'en') : 'en'];
  // Zero, negative and NaN counts leave the clause empty, so the assistant picks the number.
  const clause = sceneCount > 0 ? interpolate(scenes, { count: sceneCount }) : '';
  // The count is filled in before this step. With 4, the English text runs "Actor Emotion, please
  // generate exactly 4 scenes."
  return interpolate(prompt, { scenes: clause });
}
