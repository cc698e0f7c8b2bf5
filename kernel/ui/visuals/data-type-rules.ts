/*
 * Finds the key, icon and tint for a subject by going through an ordered table of rules. A short
 * list of lettered apps is tried before the table, and a hit there gives letters. The caller joins
 * and lower-cases the subject's texts once and passes them in, while id, title, channel, play and
 * domain are read from the subject itself. Where nothing fits the result is undefined, and the
 * caller has to choose a look.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { UI_TEXTS } from '@/kernel/i18n/english/ui';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { extractMonogram } from './monogram';
import { SAMPLE_APP_DIGITS as digits, SAMPLE_APP_NAMES as names } from './sample-apps';

type Hint = string | null | undefined;

export interface VisualSubject {
  title?: Hint;
  id?: Hint;
  /** Stands in for a missing id. Only apps have one, so it also tells that the subject is an app. */
  appId?: Hint;
  /**
   * Like the tag and the kind, it is not read by the rules directly. It counts only through the
   * joined text.
   */
  body?: Hint;
  tag?: Hint;
  /**
   * Counts twice: in the joined text, and by itself against the `domain` of a rule, where upper
   * and lower case are kept apart.
   */
  domain?: Hint;
  kind?: Hint;
  /** The channel of the feed it was found in. */
  channel?: Hint;
  /** Something to listen to. */
  play?: boolean | null;
  /** Of the label; the active language where it is missing. */
  locale?: string | null;
}

/**
 * Taken from the English texts, so a rule cannot name a key that has no entry there.
 */
export type DataTypeKey = keyof TextsOf<typeof UI_TEXTS>['dataTypes'];

export interface VisualSpec {
  key: DataTypeKey;
  icon: AppIconName;
  tintColor: string;
  /**
   * No entry of `RULES` sets it; the lettered apps get theirs when they are matched.
   */
  monogram?: string;
}

/**
 * The conditions are alternatives: one that holds is enough, and those left out never count.
 * Words, ids and channel have to be written in lower case, because they are compared with
 * lower-cased values.
 */
interface VisualRule extends VisualSpec {
  /** Found anywhere in the lower-cased texts and the id, also inside longer words. */
  words: readonly string[];
  /**
   * Parts of an id, not whole ones: "baby" also fits "my_baby_log".
   */
  ids?: readonly string[];
  /**
   * Unlike `ids` it must stand at the very beginning: "story_" fits "story_7" but not
   * "my_story_7".
   */
  idStart?: string;
  /**
   * The whole name of the channel, not a part of it.
   */
  channel?: string;
  playable?: true;
  domain?: string;
}

/** The first rule that fits decides, so what is special stands before what is general. */
const RULES: readonly VisualRule[] = [
  {
    key: 'alumni_network',
    icon: 'network',
    tintColor: '#818cf8',
    words: ['校友', 'alumni', '人脉'],
    ids: [digits.alumniMap, digits.alumniMentors, digits.reunionBoard, digits.alumniCircle],
  },
  {
    key: 'health_pulse',
    icon: 'heartPulse',
    tintColor: '#fb7185',
    words: [names.petPulse.toLowerCase(), '疫苗', '宠物'],
  },
  {
    key: 'genealogy',
    icon: 'people',
    tintColor: '#a78bfa',
    words: ['家族', '族谱', '族譜', '世系', '宗族', '家谱', '家譜', '辈分', 'genealogy'],
    ids: [digits.lineageBook],
  },
  {
    key: 'voice',
    icon: 'clock',
    tintColor: '#818cf8',
    words: ['语音', '語音', '提醒助手', '播报', '录音', 'reminder', 'speech'],
  },
  {
    key: 'tasks',
    icon: 'check',
    tintColor: '#34d399',
    words: [
      ...['清单', '清單', '待办', '待辦', 'checklist', '打卡', '习惯', '習慣', 'todo', 'tasks'],
    ],
    ids: [digits.routineTracker],
  },
  {
    key: 'finance',
    icon: 'coins',
    tintColor: '#fbbf24',
    words: [
      ...['礼金', '禮金', '记账', '記賬', '费用', '分摊', '账本', '理财', '资产', 'finance'],
      'split',
    ],
    ids: [digits.presentLedger, digits.tripExpenses],
  },
  {
    key: 'baby_care',
    icon: 'heart',
    tintColor: '#fb7185',
    words: ['辅食', '寶寶', '宝宝', '育儿', '育兒', '里程碑', '母婴', '婴儿', 'solids'],
    ids: ['baby', digits.firstSolids],
  },
  {
    key: 'emergency',
    icon: 'shield',
    tintColor: '#f87171',
    words: ['紧急', '緊急', '联络树', '联系人', '急救', '救援', '安全'],
    ids: ['emergency', digits.emergencyTree],
  },
  {
    key: 'schedule',
    icon: 'calendar',
    tintColor: '#38bdf8',
    words: ['轮班', '輪班', '交接', '排班', '夜班', '班次', 'handoff'],
    ids: [digits.eveningHandoff, inId(names.eveningHandoff)],
  },
  {
    key: 'focus',
    icon: 'clock',
    tintColor: '#22d3ee',
    words: ['专注', '專注', '时钟', '時鐘', '倒计时', '倒計時', '番茄', 'timer'],
    ids: [digits.deepWork, inId(names.deepWork)],
  },
  {
    key: 'insights',
    icon: 'news',
    tintColor: '#60a5fa',
    words: ['研报', '研報', '白皮书', '资讯', '洞察', 'insights', 'report', 'whitepaper'],
    idStart: 'insight_',
    channel: 'insights',
  },
  {
    key: 'music',
    icon: 'music',
    tintColor: '#c084fc',
    words: ['音乐', '音樂', '声音', '电音', '狂想曲', '脉冲', 'audio', 'music'],
    channel: 'music',
    playable: true,
  },
  {
    key: 'theater',
    icon: 'play',
    tintColor: '#f43f5e',
    words: ['漫剧', '影视', '影視', '短剧', '剧场', '动画', 'theater', 'video'],
    channel: 'theater',
  },
  {
    key: 'agent',
    icon: 'robot',
    tintColor: '#a855f7',
    words: ['智能体', '智慧體', '助理', 'agent', 'copilot', '机器人'],
    channel: 'agents',
  },
  {
    key: 'writing',
    icon: 'doc',
    tintColor: '#2dd4bf',
    words: ['写作', '寫作', '文案', '故事', '长文'],
    ids: ['app_write'],
    idStart: 'story_',
  },
  {
    key: 'design',
    icon: 'palette',
    tintColor: '#e879f9',
    words: ['设计', '設計', '视觉', '視覺', '插画', '艺术', '画板', 'design'],
    ids: ['app_vision'],
  },
  {
    key: 'code',
    icon: 'code',
    tintColor: '#4ade80',
    words: ['代码', '代碼', '开发', '開發', '计算', '算法', '脚本', 'code', 'dev'],
  },
  {
    key: 'procurement',
    icon: 'store',
    tintColor: '#38bdf8',
    words: ['物资', '采购', '仓储', '库存', '沙盘', '物流'],
  },
  {
    key: 'business',
    icon: 'rocket',
    tintColor: '#f59e0b',
    words: ['出海', '跨境', 'crm', '交易', '商务'],
    domain: '商业',
  },
  {
    key: 'timesheet',
    icon: 'chart',
    tintColor: '#06b6d4',
    words: ['工时', '排期', '顾问', '效能'],
  },
  {
    key: 'agile_dev',
    icon: 'layout',
    tintColor: '#818cf8',
    words: ['敏捷', 'sprint', '估算', '看板'],
  },
  {
    key: 'social',
    icon: 'chat',
    tintColor: '#a78bfa',
    words: ['社交', '社区', '社群', '聊天', '互动'],
  },
  {
    key: 'lifestyle',
    icon: 'home',
    tintColor: '#ec4899',
    words: ['生活', '便民', '家政'],
  },
  {
    key: 'education',
    icon: 'doc',
    tintColor: '#10b981',
    words: ['教育', '学习', '培训', '课程'],
  },
];

/** Apps that show their letters, by name or by id. */
const LETTERED_APPS = [
  { name: names.permitDesk, id: digits.permitDesk },
  { name: names.salonBoard, id: digits.salonBoard },
  { name: names.coldChain, id: digits.coldChainLive },
  { name: names.cardVote, id: digits.cardTriage },
  { name: names.dustWatch, id: digits.dustWatchLive },
];

/** `text` is everything the subject says, in lower case. */
export function matchVisualSpec(subject: VisualSubject, text: string): VisualSpec | undefined {
  const id = subjectId(subject);
  const title = subject.title?.toLowerCase() ?? '';
  // Only the title is searched for the name, so an app that mentions another in its body does not
  // take over its letters.
  const lettered = LETTERED_APPS.find(
    (app) => title.includes(app.name.toLowerCase()) || id.includes(app.id),
  );
  if (lettered) {
    // Made from the listed name and not from the title, so the letters are the same for a match by
    // id and for a longer title around the name.
    const monogram = extractMonogram(lettered.name);
    return { key: 'monogram_tool', icon: 'layout', tintColor: '#38bdf8', monogram };
  }
  return RULES.find((rule) => fits(rule, subject, id, text));
}

export function subjectId({ id, appId }: VisualSubject): string {
  // An empty id counts as missing too, which `??` would not allow: an empty id with the appId
  // "App_7" gives "app_7". With neither, the result is an empty string.
  return (id || appId || '').toLowerCase();
}

function fits(rule: VisualRule, subject: VisualSubject, id: string, text: string): boolean {
  const { words, ids = [], idStart, channel, playable, domain } = rule;
  // The checks for undefined matter most for the channel. Without that one, a rule that has no
  // channel would equal a subject that has none, and the first such rule in the table would take
  // every subject without a channel.
  return (
    words.some((word) => text.includes(word)) ||
    ids.some((part) => id.includes(part)) ||
    (idStart !== undefined && id.startsWith(idStart)) ||
    (channel !== undefined && subject.channel?.toLowerCase() === channel) ||
    (playable === true && subject.play === true) ||
    (domain !== undefined && subject.domain?.includes(domain) === true)
  );
}

/**
 * Replaces the first space only, so it suits names of two words: "Two Words" becomes "two_words".
 * `RULES` calls it while the module loads, further up than it stands. That works for a function
 * declaration but would throw for a `const`.
 */
function inId(name: string): string {
  return name.toLowerCase().replace(' ', '_');
}
