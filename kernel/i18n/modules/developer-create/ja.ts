/*
 * Japanese wording for the app creation form: its fields, the cost, the progress and result
 * messages, and starter ideas that pair a short name with a full app description. The keys follow
 * the type of the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * hostingCostExtra brings its own full-width brackets instead of a leading comma, because {extra}
 * follows the finished phrase 必要です. With needed 120 and hosting 20, the toast ends
 * 120必要です（うち20はホスティング）.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'アイデアから始める',
  selectTemplate: '「{name}」のアイデアを使う',
  nameLabel: '名前',
  namePlaceholder: 'お茶タイマー',
  promptLabel: '何をするアプリですか？',
  promptPlaceholder: 'お茶の種類ごとのタイマー。最後にゴングが鳴る',
  emptyPromptToast: '先にアプリの説明を書いてください',
  promptLoadedToast: '説明を送信できます',
  customApp: 'マイアプリ',
  launchingToast: '{name}を開いています…',
  createAction: '{cost}クレジットで作る',
  studioAction: '「作成」で開く',
  previewAction: 'プレビュー',
  hostingCostExtra: '（うち{cost}はホスティング）',
  insufficientCreditsToast: '残高は{current}クレジットです。{needed}必要です{extra}',
  creatingHint: 'アプリを作っています。1分ほどかかることがあります。画面を離れても作成は続きます。',
  deploySuccessToast: 'アプリができました',
  deployFailedToast: 'アプリを作れませんでした。代わりにプレビューを開きます',
  templates: {
    focusTimer: {
      name: '集中タイマー',
      prompt: '25分の集中と5分の休憩をくり返すタイマー。ゴングと今日の回数つき。',
    },
    habits: {
      name: '習慣トラッカー',
      prompt: '毎日の習慣にチェックをつけるリスト。続いた日数と月のカレンダーつき。',
    },
    tripMoney: {
      name: '旅の割り勘',
      prompt: '旅行の友だちがそれぞれ払った分を入力し、最後に誰が誰にいくら払うかがわかる。',
    },
    checklist: {
      name: 'チェックリスト',
      prompt: '毎朝新しく始まるチェックリスト。大きなチェック欄と、全部終わったときのお祝いつき。',
    },
    familyTree: {
      name: '家系図',
      prompt: '名前、誕生日、一人ひとりの短いエピソードを載せた家系図。検索つき。',
    },
    gifts: {
      name: 'プレゼント案',
      prompt: '人ごとのプレゼント案を値段とリンクつきでまとめ、前に贈った物もわかる。',
    },
  },
};
