/*
 * Makes an idea out of two words, a mode and a locale. The locale picks a set of templates, the
 * mode one entry of it, and the names of the two words fill the gaps in its title, summary and
 * prompt. colliderSpark then wraps these three in the shape that the actions take, with the look
 * of the mode. Nothing here is random or stored, so the same input gives the same idea.
 */
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { interpolate } from '@/kernel/i18n/translate';
import { gameSparkId } from '@/kernel/wonder/play/game-sparks';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import type { ColliderElement } from './elements';
import { COLLIDER_MODES, type ColliderMode } from './modes';

/**
 * Serves before and after the filling: in the table the strings still hold {A} and {B}, in a
 * result they hold the names.
 */
interface Templates {
  title: string;
  /**
   * Ends up as the body of the spark.
   */
  summary: string;
  /**
   * The assistant receives it on its own, so it has to make sense without title and summary.
   */
  prompt: string;
}

/** Only these languages have templates. In most others, a word changes its form when it is put into a sentence. */
const TEMPLATES: Readonly<Record<string, Readonly<Record<ColliderMode, Templates>>>> = {
  en: {
    visual: {
      title: '“{A}” ⚡ “{B}”',
      summary:
        'Fusing {A} core logic with {B} aesthetic language into an unexpected speculative visual creation.',
      prompt:
        'Avant-garde speculative design combining "{A}" and "{B}", photorealistic high-concept aesthetic, 8K resolution, octane render.',
    },
    notes: {
      title: 'Chronicles: “{A}” & “{B}”',
      summary:
        'Grounding the speculative narrative in {A}, using {B} as a thematic catalyst for a compelling story script.',
      prompt:
        'Avant-garde narrative outline: blending the speculative world of "{A}" with the motifs of "{B}", crafting an immersive character arc and scenario.',
    },
    coding: {
      title: '“{A}” × “{B}” Prototype',
      summary:
        'Extracting procedural mechanisms from {A} and weaving interactive patterns from {B} into an agile app prototype.',
      prompt:
        'Speculative app prototype: combining "{A}" business logic with "{B}" agile UI interaction patterns, production-ready schema.',
    },
    music: {
      title: 'Resonance: “{A}” × “{B}”',
      summary:
        'Capturing the acoustic texture of {A} and rhythmic pulse of {B} into an ambient experimental soundscape.',
      prompt:
        'Avant-garde soundscape & melody: combining auditory resonance of "{A}" with rhythmic ambiance of "{B}", cinematic acoustic texture.',
    },
  },
  zh: {
    visual: {
      title: '「{A}」⚡「{B}」',
      summary: '把{A}的结构和{B}的美感揉在一起，看看会长出什么画面。',
      prompt: '把“{A}”和“{B}”融成一张图：一个鲜明的主体，细节写实，光线干净，不要文字。',
    },
    notes: {
      title: '「{A}」与「{B}」的故事',
      summary: '故事发生在{A}，而{B}让一切改变。',
      prompt: '写一个短故事：世界是“{A}”，转折来自“{B}”，主角要有一个小小的秘密。',
    },
    coding: {
      title: '「{A}」×「{B}」原型',
      summary: '从{A}借来规则，从{B}借来手感，做成一个微应用。',
      prompt: '做一个小网页应用：规则来自“{A}”，操作的感觉来自“{B}”，打开就能玩。',
    },
    music: {
      title: '「{A}」×「{B}」的回响',
      summary: '{A}的质感，{B}的节拍，合成一段声景。',
      prompt: '做一段一分钟的声景：质感来自“{A}”，节奏来自“{B}”，没有人声。',
    },
  },
  'zh-Hant': {
    visual: {
      title: '「{A}」⚡「{B}」',
      summary: '把{A}的結構和{B}的美感揉在一起，看看會長出什麼畫面。',
      prompt: '把「{A}」和「{B}」融成一張圖：一個鮮明的主體，細節寫實，光線乾淨，不要文字。',
    },
    notes: {
      title: '「{A}」與「{B}」的故事',
      summary: '故事發生在{A}，而{B}讓一切改變。',
      prompt: '寫一個短故事：世界是「{A}」，轉折來自「{B}」，主角要有一個小小的祕密。',
    },
    coding: {
      title: '「{A}」×「{B}」原型',
      summary: '從{A}借來規則，從{B}借來手感，做成一個小應用程式。',
      prompt: '做一個小網頁應用程式：規則來自「{A}」，操作的感覺來自「{B}」，打開就能玩。',
    },
    music: {
      title: '「{A}」×「{B}」的迴響',
      summary: '{A}的質感，{B}的節拍，合成一段聲景。',
      prompt: '做一段一分鐘的聲景：質感來自「{A}」，節奏來自「{B}」，沒有人聲。',
    },
  },
  ja: {
    visual: {
      title: '「{A}」⚡「{B}」',
      summary: '{A}の骨組みに{B}の美しさを重ねたら、どんな絵になる？',
      prompt:
        '「{A}」と「{B}」をひとつの絵にしてください。主役ははっきり、細部は写実的に、光は澄んで、文字なし。',
    },
    notes: {
      title: '「{A}」と「{B}」の物語',
      summary: '舞台は{A}。そこへ{B}がすべてを変えます。',
      prompt:
        '短い物語を書いてください。世界は「{A}」、転機は「{B}」、主人公には小さな秘密をひとつ。',
    },
    coding: {
      title: '「{A}」×「{B}」の試作',
      summary: '{A}から仕組みを、{B}から手ざわりを借りた小さなアプリ。',
      prompt:
        '小さなWebアプリを作ってください。仕組みは「{A}」から、操作感は「{B}」から。開いたらすぐ遊べるように。',
    },
    music: {
      title: '「{A}」×「{B}」の響き',
      summary: '{A}の質感と{B}の拍子をひとつの音の風景に。',
      prompt: '1分の音の風景を作ってください。質感は「{A}」、リズムは「{B}」から。歌声はなし。',
    },
  },
};

/** What comes of two words. The templates bring the quotes. */
export function buildColliderResult(
  mode: ColliderMode,
  a: ColliderElement,
  b: ColliderElement,
  locale: string,
): Templates {
  // A locale without templates of its own falls back to English, while the names stay in the
  // language in which they came. The en entry therefore has to stay.
  const templates = TEMPLATES[normalizeSupportedLocale(locale)] ?? TEMPLATES.en;
  // The cast vouches for that entry, since a table keyed by string does not promise it. The mode
  // needs no fallback: the type of the table asks for every mode in each language.
  const { title, summary, prompt } = (templates as Record<ColliderMode, Templates>)[mode];
  // The two are not interchangeable: in the notes templates, A is the world and B the motif or the
  // turn. With the names Tide and Jazz, the English coding title becomes “Tide” × “Jazz”
  // Prototype.
  const names = { A: a.name, B: b.name };
  return {
    title: interpolate(title, names),
    summary: interpolate(summary, names),
    prompt: interpolate(prompt, names),
  };
}

/**
 * The id is made of the element ids and the mode, not of names or locale. So tide, jazz and coding
 * give collider-tide-jazz-coding in each language, cut only if it is longer than SPARK_ID_MAX.
 */
export function colliderSpark(
  mode: ColliderMode,
  a: ColliderElement,
  b: ColliderElement,
  { kicker, locale }: { kicker: string; locale: string },
): WonderSpark {
  const { title, summary, prompt } = buildColliderResult(mode, a, b, locale);
  // Each mode has its entry in the list, so the first one only satisfies the type of find.
  const { icon, tone } = COLLIDER_MODES.find(({ id }) => id === mode) ?? COLLIDER_MODES[0];
  return {
    id: gameSparkId('collider', a.id, b.id, mode),
    lane: 'capsule',
    kicker,
    title,
    body: summary,
    prompt,
    icon,
    tone,
    category: mode,
    route: 'create',
  };
}
