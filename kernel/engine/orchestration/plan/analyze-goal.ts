/*
 * Decides what kind of work a goal is for, trying a given kind, the keyword table, an optional
 * classifier and finally the general kind. The first source that yields a kind ends the search, so
 * the order of the table rows matters as much as their words. The confidence is a fixed number per
 * source or row. The gate for planning compares it with 0.8, which each row reaches and the
 * general 0.4 does not.
 */
import { ORCH_KINDS, type OrchKind } from '@/kernel/bff/orch/orch-model';
import { holdsWord } from '@/kernel/i18n/holds-word';

export interface OrchAnalysis {
  kind: OrchKind;
  /** From 0 to 1. */
  confidence: number;
  /**
   * The text without outer whitespace, otherwise as it was written.
   */
  goal: string;
}

/** The kinds of goals with their words. The first match decides. */
const KEYWORDS: readonly (readonly [OrchKind, number, string])[] = [
  [
    'music',
    0.92,
    '写歌,作曲,作词,编曲,歌词,旋律,伴奏,rap,bgm,毕业歌,校歌,song,lyrics,beat,melody,composer,compose,musique,música,musik,音楽,楽曲,작곡,노래,음악',
  ],
  [
    'video',
    0.9,
    '短视频,宣传片,分镜,口播,mv,视频脚本,generate a video,short video,vidéo,vídeo,clip,動画,ビデオ,映像,동영상,비디오',
  ],
  [
    'visual',
    0.88,
    '海报,插画,logo,壁纸,banner,封面,海报设计,design a logo,design a poster,affiche,póster,bild,イラスト,ポスター,디자인,포스터',
  ],
  [
    'app',
    0.86,
    '微应用,小程序,lumekit,做个app,做一个应用,build a app,build an app,跨应用,打开应用,货架,打开微应用,跨项目,跨服务,跨仓库,打开货架,open app,mini app,miniapp,application,aplicación,アプリ,미니어플,앱,番茄钟,专注时钟,记账,日常记账,记一笔,五子棋,房贷,等额本息,习惯打卡,pomodoro,focus timer,expense tracker,ledger',
  ],
  [
    'coding',
    0.84,
    '写代码,写脚本,爬虫,接口,组件,typescript,python,build a tool,build a website,program,code,script,develop,coder,código,プログラミング,コード,코딩,스크립트',
  ],
  [
    'writing',
    0.82,
    '周报,月报,文案,小说,演讲稿,商业计划,write a article,write an article,write a report,write an report,article,speech,redaction,redacción,文章,原稿,글쓰기,원고',
  ],
  [
    'research',
    0.86,
    '调研,竞品,行业分析,swot,研报,market research,competitor,investigation,recherche,investigación,リサーチ,調査,조사,리서치',
  ],
  [
    'analysis',
    0.8,
    '数据分析,统计,拆解,insight,analysis,analyse,análisis,analytics,データ分析,분석',
  ],
];

/**
 * Split once when the module loads. The comma is the separator, so a keyword can hold spaces but
 * no comma.
 */
const RULES = KEYWORDS.map(([kind, confidence, words]) => ({
  kind,
  confidence,
  words: words.split(','),
}));

/** What a goal is for. A kind that is given holds, and a goal that names nothing is general. */
export function analyzeOrch(
  text: string,
  given?: string | null,
  classify?: (goal: string) => string | null | undefined,
): OrchAnalysis {
  const goal = text.trim();
  // A name outside the known kinds is ignored, and the goal's own words decide.
  const kind = knownKind(given);
  if (kind) return { kind, confidence: 0.95, goal };
  // "A song for a short video" is music with 0.92, because that row stands before the one for
  // video.
  const rule = RULES.find(({ words }) => holdsWord(goal, words));
  if (rule) return { kind: rule.kind, confidence: rule.confidence, goal };
  // The classifier is asked only when no keyword matches, and an unknown answer from it ends as
  // general.
  const classified = knownKind(classify?.(goal));
  return classified
    ? { kind: classified, confidence: 0.88, goal }
    : { kind: 'general', confidence: 0.4, goal };
}

function knownKind(name: string | null | undefined): OrchKind | undefined {
  return ORCH_KINDS.find((kind) => kind === name);
}
