/*
 * Simplified Chinese texts for the app creation screen, from the starter ideas to the result
 * toasts; credits are called 算力 wherever a cost or balance appears.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * The short toasts carry no closing full stop, while longer texts such as creatingHint do. This
 * lets the hosting fragment end the credit message: 20, 50 and 10 for hosting give '你有 20 算力，需要
 * 50，其中托管 10'.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: '从灵感开始',
  selectTemplate: '使用灵感“{name}”',
  nameLabel: '名称',
  namePlaceholder: '泡茶计时器',
  promptLabel: '它要做什么？',
  promptPlaceholder: '每种茶都有自己的计时，到点敲一声锣',
  emptyPromptToast: '请先描述你的应用',
  promptLoadedToast: '你的描述已填好，可以发送',
  customApp: '我的应用',
  launchingToast: '正在打开“{name}”…',
  createAction: '用 {cost} 算力制作应用',
  studioAction: '在“创作”中打开',
  previewAction: '预览',
  hostingCostExtra: '，其中托管 {cost}',
  insufficientCreditsToast: '你有 {current} 算力，需要 {needed}{extra}',
  creatingHint: '正在制作你的应用，可能需要一分钟。你可以离开，应用会继续制作。',
  deploySuccessToast: '你的应用做好了',
  deployFailedToast: '应用没能做成，先为你打开预览',
  templates: {
    focusTimer: {
      name: '专注计时',
      prompt: '专注 25 分钟、休息 5 分钟的计时器，到点敲锣，并统计今天完成的轮数。',
    },
    habits: {
      name: '习惯打卡',
      prompt: '每天打卡的习惯清单，显示每个习惯的连续天数和月历。',
    },
    tripMoney: {
      name: '旅行记账',
      prompt: '一起旅行的朋友记下谁付了什么，最后显示谁该给谁多少钱。',
    },
    checklist: {
      name: '每日清单',
      prompt: '每天早上重新开始的清单，勾选框要大，全部完成时庆祝一下。',
    },
    familyTree: {
      name: '家谱',
      prompt: '有姓名、生日和每个人小故事的家谱，可以搜索。',
    },
    gifts: {
      name: '礼物灵感',
      prompt: '为每个人记下礼物灵感、价格和链接，以及以前送过什么。',
    },
  },
};
