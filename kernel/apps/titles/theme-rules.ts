/*
 * Names an app by its subject: it looks for known words in a text and hands back the first rule
 * that holds one, or undefined, upon which the callers go on to their own fallbacks. Chinese and
 * English words stand in the same pattern, so a text in either language leads to names in both.
 * `resolveAppBilingualMeta` searches title, prompt and summary together and takes titles and
 * descriptions from the rule; `toEnglishTitle` and `toChineseTitle` search a single name and take
 * one title. The order of the table is part of the logic, as nothing weighs one rule against
 * another.
 */
import { holdsWord } from '@/kernel/i18n/holds-word';

/**
 * A rule is handed out whole, and its callers put nothing in place of a text that is empty, so all
 * four have to be filled. Where a new rule stands matters as much as its words: narrow subjects
 * belong above broad ones. The rule with "game" and "play" is the last, so that "chess game" is
 * still named by the rule for chess and "quiz game" by the one for quizzes.
 */
interface ThemeRule {
  /** Matched as whole words, so that "passport" doesn't count as "pass". */
  pattern: readonly string[];
  /**
   * Stands in for the app's own words, not beside them: `toChineseTitle` turns "Chess Club" into
   * "博弈策略智斗棋局". It must differ from the general title "专属定制应用", which `getLocalizedAppCopy` takes
   * as a sign that no real name was found.
   */
  zhTitle: string;
  /**
   * Must differ from "Custom Native App" for the same reason. It also serves readers of languages
   * other than Chinese and English when the app has no better title for them, so it should hold no
   * Chinese.
   */
  enTitle: string;
  /**
   * Used only when `resolveAppBilingualMeta` finds the theme itself. A short title such as "记账"
   * gets just the title of a rule, by way of `toEnglishTitle`, and its description is then built
   * from that title.
   */
  zhDesc: string;
  /**
   * Goes to the screen unchecked. The test for Chinese characters that an app's own English
   * summary has to pass isn't made for this text.
   */
  enDesc: string;
}

/** What apps are usually about, with names for those that have none. The first rule that fits decides. */
export const THEME_RULES: readonly ThemeRule[] = [
  {
    pattern: ['番茄', '专注', 'pomodoro', 'focus', 'tide', '计时'],
    zhTitle: '极简番茄专注时钟',
    enTitle: 'Minimal Pomodoro Focus Timer',
    zhDesc: '沉浸式番茄钟专注工具与心流节奏追踪',
    enDesc: 'Immersive Pomodoro focus timer and flow cadence tracker',
  },
  {
    pattern: ['记账', '收支', '账本', 'ledger', 'expense', 'budget', '财务', 'money'],
    zhTitle: '极简日常记账本',
    enTitle: 'Minimal Daily Expense Ledger',
    zhDesc: '随手收支记录与财务分类洞察',
    enDesc: 'Effortless expense logging and personal financial insights',
  },
  {
    pattern: ['习惯', '打卡', 'habit', 'streak', '自律'],
    zhTitle: '日常习惯连续打卡',
    enTitle: 'Daily Habit Streak Tracker',
    zhDesc: '聚焦目标养成与多维正向激励看板',
    enDesc: 'Focus goal building and multi-dimensional habit dashboard',
  },
  {
    pattern: ['待办', '任务', '清单', 'todo', 'task', 'kanban', '看板'],
    zhTitle: '敏捷灵感任务清单',
    enTitle: 'Agile Inspiration Task List',
    zhDesc: '高优先级事项聚焦与极简工作流看板',
    enDesc: 'High-priority task organizer and minimalist workflow board',
  },
  {
    pattern: ['喝水', '饮水', 'drink', 'hydration', 'water intake', 'water tracker', '水分'],
    zhTitle: '健康饮水提醒助手',
    enTitle: 'Healthy Hydration Reminder',
    zhDesc: '智能作息水分补充提醒与健康达标统计',
    enDesc: 'Smart hydration intake reminder and daily health tracking',
  },
  {
    pattern: ['睡眠', '白噪音', '助眠', 'sleep', 'noise', '冥想', 'meditation'],
    zhTitle: '深眠白噪音与冥想空间',
    enTitle: 'Deep Sleep & Ambient Soundscape',
    zhDesc: '自然声学与极简呼吸心流指引',
    enDesc: 'Calming natural acoustics and mindful breathing guide',
  },
  {
    pattern: ['倒数', '纪念日', '倒数日', 'countdown', 'anniversary', '生日'],
    zhTitle: '重要时刻倒数纪念日',
    enTitle: 'Milestone Countdown Tracker',
    zhDesc: '记录生活关键节点与美好期待',
    enDesc: 'Preserve key life milestones and upcoming anticipations',
  },
  {
    pattern: ['族谱', '家谱', 'family tree', 'genealogy', 'lineage'],
    zhTitle: '家族族谱与世系档案',
    enTitle: 'Family Tree & Lineage Archive',
    zhDesc: '家族世代血脉传承与世系脉络图谱',
    enDesc: 'Multi-generational family genealogy and lineage mapping',
  },
  {
    pattern: ['体重', '健身', '减脂', 'fitness', 'workout', 'gym', '卡路里', 'calorie'],
    zhTitle: '体能塑造与热量记录',
    enTitle: 'Fitness & Calorie Tracker',
    zhDesc: '体态指标与运动心流多维跟进',
    enDesc: 'Multi-metric body conditioning and fitness logging',
  },
  {
    pattern: ['天气', 'weather', '气候', '预报'],
    zhTitle: '精细微候天气看板',
    enTitle: 'Minimalist Weather Horizon',
    zhDesc: '极简天气变化与生活出行指引',
    enDesc: 'Clean meteorological forecasts and daily lifestyle insights',
  },
  {
    pattern: ['汇率', '货币', 'currency', 'exchange', 'forex'],
    zhTitle: '全球多币种实时汇率',
    enTitle: 'Global Multi-Currency Exchange',
    zhDesc: '主流法币牌价即时折算与走势追踪',
    enDesc: 'Real-time fiat currency conversion and market rate tracker',
  },
  {
    pattern: ['算力', '计算器', 'calculator', 'math', '数学'],
    zhTitle: '智能科学计算引擎',
    enTitle: 'Smart Scientific Calculator',
    zhDesc: '极简手势科学运算与历史推演',
    enDesc: 'Gesture-driven calculation with comprehensive computation history',
  },
  {
    pattern: ['背诵', '单词', '词汇', 'vocab', 'flashcard', '记忆', '卡片'],
    zhTitle: '闪念记忆与词汇工坊',
    enTitle: 'Flashcard Vocabulary Daraz',
    zhDesc: '间隔重复记忆与个性化知识复习',
    enDesc: 'Spaced repetition flashcards and personalized mastery',
  },
  {
    pattern: ['阅读', '书单', '读书', 'book', 'reading'],
    zhTitle: '极简阅读书单笔记',
    enTitle: 'Minimalist Reading Shelf & Notes',
    zhDesc: '沉浸书摘录入与阅读进度归档',
    enDesc: 'Immersive reading notes, excerpts, and progress log',
  },
  {
    pattern: ['日记', '笔记', 'journal', 'diary', 'note', '灵感'],
    zhTitle: '每日灵感胶囊手记',
    enTitle: 'Daily Inspiration Capsule Journal',
    zhDesc: '随时随地随手捕捉火花与心绪',
    enDesc: 'Capture fleeting inspirations and emotional reflections',
  },
  {
    pattern: ['问答', '答题', 'quiz', 'trivia', '知识竞猜'],
    zhTitle: '心智挑战知识问答',
    enTitle: 'Intellectual Trivia Challenge',
    zhDesc: '趣味知识挑战与脑力思维训练',
    enDesc: 'Engaging brain puzzles and intellectual mastery trials',
  },
  {
    pattern: ['时区', '世界时钟', 'world clock', 'timezone'],
    zhTitle: '全球多时区时间漫游',
    enTitle: 'Global World Clock & Timezones',
    zhDesc: '跨国会议协作与全球主要城市时刻比对',
    enDesc: 'Multi-timezone visual coordination for global schedules',
  },
  {
    pattern: ['调色', '配色', 'palette', 'color', '色彩'],
    zhTitle: '极光美学色彩工坊',
    enTitle: 'Aurora Aesthetic Color Palette',
    zhDesc: '设计灵感配色方案与对比度无障碍验证',
    enDesc: 'Curated design color schemes and accessibility contrast validation',
  },
  {
    pattern: ['密码', 'pass', 'vault', '安全箱'],
    zhTitle: '本地安全密码生成箱',
    enTitle: 'Local Secure Password Generator',
    zhDesc: '高强度随机密钥离线生成与安全评估',
    enDesc: 'Offline high-entropy credential generator and security evaluator',
  },
  {
    pattern: ['二维码', 'qr', '条码', 'barcode'],
    zhTitle: '快速二维码生码识别',
    enTitle: 'Quick QR Code Generator & Scanner',
    zhDesc: '多样式文本/名片二维码离线快速编解码',
    enDesc: 'Offline custom QR styling, generation, and instant scanning',
  },
  {
    pattern: ['倒计时', 'timer', 'stopwatch', '秒表'],
    zhTitle: '极简多段计时器',
    enTitle: 'Minimalist Multi-Stage Timer',
    zhDesc: '精准多任务计时与声光震动提示',
    enDesc: 'Precision multi-task timing with elegant haptic alerts',
  },
  {
    pattern: ['下棋', 'chess', '围棋', '国际象棋', '五子棋'],
    zhTitle: '博弈策略智斗棋局',
    enTitle: 'Classic Strategy Board Game',
    zhDesc: '思维深度推演与休闲心流对弈',
    enDesc: 'Tactical thinking, classic rules, and serene board gameplay',
  },
  {
    pattern: ['音乐', '节拍', 'metronome', 'tempo', '节奏'],
    zhTitle: '纯粹节拍律动仪',
    enTitle: 'Pure Rhythm Metronome',
    zhDesc: '精准律动节拍器与多拍号练习助手',
    enDesc: 'Accurate acoustic tempo click and versatile rhythm trainer',
  },
  {
    pattern: ['抽签', '转盘', 'decision', 'picker', '随机', '决定'],
    zhTitle: '幸运转盘与随心选择',
    enTitle: 'Random Decision Spinner',
    zhDesc: '纠结克星，自定义概率转盘与趣味决策',
    enDesc: 'Delightful customizable decision spinner and random picker',
  },
  {
    pattern: ['脑图', '思维导图', 'mindmap', 'mind'],
    zhTitle: '极简结构化思维树',
    enTitle: 'Minimal Structured Mind Tree',
    zhDesc: '层级思维整理与树状灵感放射',
    enDesc: 'Hierarchical node structuring and divergent creative mapping',
  },
  {
    pattern: ['密码子', 'base64', 'hash', '加密', '编码'],
    zhTitle: '开发者常用编码转换器',
    enTitle: 'Developer Encoding Swiss-Knife',
    zhDesc: 'Base64/URL/JSON/Hash 本地极速转换',
    enDesc: 'Instant offline Base64, URL, JSON, and Hash transformation',
  },
  {
    pattern: ['卡路里', '饮食', 'meal', 'food', '吃什么'],
    zhTitle: '日常灵感餐食灵感簿',
    enTitle: 'Daily Meal Inspiration & Nutrition',
    zhDesc: '轻食摄入记录与随心饮食推荐',
    enDesc: 'Mindful food logging and spontaneous recipe inspiration',
  },
  {
    pattern: ['呼吸', '放松', 'breathe', 'calm'],
    zhTitle: '深层呼吸舒缓空间',
    enTitle: 'Deep Respiration Mindspace',
    zhDesc: '可视化节律呼吸引导与身心减压',
    enDesc: 'Visual guided box-breathing and mindful nervous relaxation',
  },
  {
    pattern: ['灵感', '卡片盒', 'zettelkasten', 'slip'],
    zhTitle: '漂流灵感卡片抽屉',
    enTitle: 'Drift Inspiration Card Sorter',
    zhDesc: '灵感卡片手势流转与结构化整理',
    enDesc: 'Gesture-driven card organizing and creative flow',
  },
  {
    pattern: ['游戏', 'game', 'play', '娱乐'],
    zhTitle: '休闲心流轻量游戏',
    enTitle: 'Casual Flow Arcade Game',
    zhDesc: '即开即玩即走的高品质原生交互体验',
    enDesc: 'Instant-play interactive casual gaming experience',
  },
];

/** Finds no theme for a reminder: people set reminders for anything, and only their own words say for what. */
export function findTheme(text: string): ThemeRule | undefined {
  // Has to come before the search, or the subject of the reminder would name the app: "Remind me
  // to do my math homework every day" holds "math" and would become "Smart Scientific Calculator".
  // Where title, prompt and summary are searched as one text, the word in any of them rules out a
  // theme for all three.
  if (holdsWord(text, ['remind'])) return undefined;
  // One word is enough, and further hits count for nothing. "Kanban task budget" holds two words
  // of the rule for tasks, but "budget" belongs to the rule for ledgers, which stands higher, so
  // the title is "Minimal Daily Expense Ledger". Moving a rule can therefore rename apps whose
  // words it shares with another.
  return THEME_RULES.find(({ pattern }) => holdsWord(text, pattern));
}
