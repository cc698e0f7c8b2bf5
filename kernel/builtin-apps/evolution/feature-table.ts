import { buildAiAssistantModule } from './blocks/ai-assistant-block';
import { buildChartsFeatureModule } from './blocks/charts-block';
import { buildExportFeatureModule } from './blocks/export-block';
import type { FeatureBlock } from './blocks/feature-block';
import { buildHolidayFeatureModule } from './blocks/holiday-block';
import { buildQuickActionsModule } from './blocks/quick-actions-block';
import { buildStyleEnhanceModule } from './blocks/style-block';
import { buildValidationModule } from './blocks/validation-block';
import { readIdeas } from './refine-card/refine-presets';

interface Feature {
  /** Also the key of the feature's name in the texts. */
  key: string;
  build(title: string, locale: string): FeatureBlock;
  /**
   * Words that ask for this feature, also inside longer words. These are compared exactly, those below in lower case.
   */
  asWritten: readonly string[];
  inSmallLetters: readonly string[];
  /** The app's title can ask for it as well. */
  inTitle?: readonly string[];
}

/** In the order in which they are added to a page. */
const FEATURES: readonly Feature[] = [
  {
    key: 'holiday',
    build: buildHolidayFeatureModule,
    asWritten: ['国庆', '國慶', '假期', '倒计时', '倒數', '天数', '天數'],
    inSmallLetters: ['holiday', 'vacation', 'countdown', '祝日', '休暇', 'カウントダウン'],
    inTitle: ['假期', '国庆', '國慶', 'holiday'],
  },
  {
    key: 'chart',
    build: (_, locale) => buildChartsFeatureModule(locale),
    asWritten: ['图表', '圖表', '统计', '統計', '分析', '趋势', '趨勢', '看板'],
    inSmallLetters: ['chart', 'analytics', 'trend', 'dashboard', 'statistics', 'グラフ', '차트'],
  },
  {
    key: 'export',
    build: (_, locale) => buildExportFeatureModule(locale),
    asWritten: ['导出', '匯出', '备份', '備份', 'csv', 'excel'],
    inSmallLetters: ['export', 'backup', 'download data', 'エクスポート', '내보내기'],
  },
  {
    key: 'style',
    build: (_, locale) => buildStyleEnhanceModule(locale),
    asWritten: [
      '质感',
      '質感',
      '美学',
      '美學',
      '风格',
      '風格',
      '视觉',
      '視覺',
      '现代',
      '現代',
      '配色',
    ],
    inSmallLetters: ['style', 'theme', 'aesthetic', 'modern', 'ui', 'デザイン', '스타일'],
  },
  {
    key: 'quick',
    build: (_, locale) => buildQuickActionsModule(locale),
    asWritten: ['快捷', '捷徑', '预设', '預設', '高频', '高頻', '一键', '一鍵'],
    inSmallLetters: ['quick', 'preset', 'shortcut', 'action', 'ショートカット', '단축'],
  },
  {
    key: 'ai',
    build: buildAiAssistantModule,
    asWritten: ['ai', 'AI', '助理', '智能建议', '智慧建議', '智能', '智慧', '伴侣', '伴侶'],
    inSmallLetters: [
      'assistant',
      'companion',
      'copilot',
      'ai advice',
      'アシスタント',
      '어시스턴트',
    ],
  },
  {
    key: 'validation',
    build: (_, locale) => buildValidationModule(locale),
    asWritten: ['校验', '校驗', '防重', '边界', '邊界', '保护', '保護'],
    inSmallLetters: ['validation', 'debounce', 'guard', 'protect', 'バリデーション', '검증'],
  },
];

/** What the owner's wish, or the app's title, asks for. Empty where no ready-made feature answers it. */
export function findFeatures(wish: string, title = ''): readonly Feature[] {
  const { features, rest } = readIdeas(wish);
  return FEATURES.filter(
    ({ key, asWritten, inSmallLetters, inTitle = [] }) =>
      features.includes(key) ||
      holdsAny(rest, asWritten) ||
      holdsAny(rest.toLowerCase(), inSmallLetters) ||
      holdsAny(title.toLowerCase(), inTitle),
  );
}

export const FEATURE_KEYS: readonly string[] = FEATURES.map(({ key }) => key);

function holdsAny(text: string, words: readonly string[]): boolean {
  return words.some((word) => text.includes(word));
}
