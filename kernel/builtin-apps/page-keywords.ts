export type PageKind =
  | 'chemistry'
  | 'currency'
  | 'militaryChess'
  | 'boardGame'
  | 'game'
  | 'water'
  | 'loan'
  | 'focusTimer'
  | 'tasks'
  | 'memo'
  | 'expenseSplit'
  | 'poster'
  | 'study'
  | 'health';

// biome-ignore format: a line a kind
const KEYWORDS: readonly (readonly [kind: PageKind, words: readonly string[]])[] = [
  ['chemistry', ['化学', '分子', '元素', '方程式', '周期表', 'chem', 'molecule', 'periodic']],
  ['currency', ['汇率', '外汇', '货币', 'currency', 'exchange', '换汇']],
  ['militaryChess', ['军旗', '军棋', '陆战棋', 'luzhanqi', '暗棋', '翻翻棋']],
  ['boardGame', ['五子棋', 'gomoku', 'gobang', '对弈', '棋盘', '围棋', '黑白棋', '井字棋']],
  ['game', [
    'game', '游戏', '2048', '地瓜', 'potato', '烤', '作战', '对战', '对决', 'pk', '休闲', 'play', '益智', 'chess', '棋',
    'snake', '贪吃蛇', '消除', '消消乐', 'puzzle', '拼图', '俄罗斯方块', 'tetris', '扫雷', 'minesweeper', '打砖块',
    'breakout',
  ]],
  ['water', ['喝水', '饮水', 'water', '补水']],
  ['loan', ['房贷', '等额', '贷款', '利率', 'mortgage', '借贷', '车贷', '还款', '提前还款']],
  ['focusTimer', ['时钟', '番茄', '专注', 'clock', 'timer', 'pomodoro', '计时', 'focus']],
  ['tasks', ['清单', '待办', 'checklist', 'todo', 'task', '任务', '看板', 'kanban']],
  ['memo', ['备忘', '记事', '笔记', 'note', 'memo', '速记', '日记']],
  ['expenseSplit', ['费用分摊', '旅行分摊', '分摊', '分账', 'split bill']],
  ['poster', ['海报', 'poster', '画板', '视觉', '设计']],
  ['study', ['学习', '题库', 'study', '背单词', '复习', 'quiz']],
  ['health', [
    '植物', '浇水', 'plant', '忧郁', '抑郁', '情绪', 'mood', '睡眠', 'sleep', '周期', '心理', '健康',
  ]],
];

/** These games contain the general word for a board game, but the board game page can't play them. */
const NOT_ON_THIS_BOARD = ['国际象棋', '飞行棋'];

/** What kind of app a text speaks of. The first kind that matches wins, and a word counts inside of others too. */
export function pageKindOf(text: string): PageKind | null {
  const copy = text.toLowerCase();
  const holds = (word: string) => copy.includes(word);
  const row = KEYWORDS.find(
    ([kind, words]) =>
      words.some(holds) ||
      (kind === 'boardGame' && holds('棋') && !NOT_ON_THIS_BOARD.some(holds)) ||
      (kind === 'expenseSplit' && holds('aa') && holds('账')),
  );
  return row?.[0] ?? null;
}
