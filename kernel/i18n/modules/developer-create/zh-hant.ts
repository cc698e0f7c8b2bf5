/*
 * Traditional Chinese texts for describing an app, picking a starter idea and following its
 * creation, with credits expressed as 算力 in each message about cost.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * Quoted names use 「」, unlike the curly quotes in the Simplified texts. hostingCostExtra starts
 * with a full-width comma so that it joins directly after {needed}: 20, 50 and 10 for hosting give
 * '你有 20 算力，需要 50，其中託管 10'.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: '從靈感開始',
  selectTemplate: '使用靈感「{name}」',
  nameLabel: '名稱',
  namePlaceholder: '泡茶計時器',
  promptLabel: '它要做什麼？',
  promptPlaceholder: '每種茶都有自己的計時，到點敲一聲鑼',
  emptyPromptToast: '請先描述你的應用程式',
  promptLoadedToast: '你的描述已填好，可以傳送',
  customApp: '我的應用程式',
  launchingToast: '正在開啟「{name}」…',
  createAction: '用 {cost} 算力製作應用程式',
  studioAction: '在「創作」中開啟',
  previewAction: '預覽',
  hostingCostExtra: '，其中託管 {cost}',
  insufficientCreditsToast: '你有 {current} 算力，需要 {needed}{extra}',
  creatingHint: '正在製作你的應用程式，可能需要一分鐘。你可以離開，應用程式會繼續製作。',
  deploySuccessToast: '你的應用程式做好了',
  deployFailedToast: '應用程式沒能做成，先為你開啟預覽',
  templates: {
    focusTimer: {
      name: '專注計時',
      prompt: '專注 25 分鐘、休息 5 分鐘的計時器，到點敲鑼，並統計今天完成的輪數。',
    },
    habits: {
      name: '習慣打卡',
      prompt: '每天打卡的習慣清單，顯示每個習慣的連續天數和月曆。',
    },
    tripMoney: {
      name: '旅行記帳',
      prompt: '一起旅行的朋友記下誰付了什麼，最後顯示誰該給誰多少錢。',
    },
    checklist: {
      name: '每日清單',
      prompt: '每天早上重新開始的清單，勾選框要大，全部完成時慶祝一下。',
    },
    familyTree: {
      name: '家譜',
      prompt: '有姓名、生日和每個人小故事的家譜，可以搜尋。',
    },
    gifts: {
      name: '禮物靈感',
      prompt: '為每個人記下禮物靈感、價格和連結，以及以前送過什麼。',
    },
  },
};
