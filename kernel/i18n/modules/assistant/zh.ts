/*
 * Holds the assistant's Simplified Chinese texts, with model instructions and interface labels
 * side by side in one constant that is typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The chat.prompt strings steer the model: the chat thread limits it to one short question when a
 * request is unclear, and improve bars it from claiming finished changes. The blocks text points
 * to the JSON below, so its closing colon must stay last. resendNotice quotes “重试”, which has to
 * match the button's label.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        '你是 Orvanta 的助理。人们在这款应用里聊天，制作图片、音乐、视频和微应用，也记录笔记和待办。请亲切、清楚、简短，并用用户的语言回答。',
      thread: {
        chat: '回答问题，帮助规划和创作。需求不清楚时，只问一个简短的问题。',
        improve:
          '这个对话用来改进 Orvanta。把每个想法整理成清晰的建议和后续步骤，绝不声称已经改好了什么。',
        notifs: '这个对话与通知和提醒有关。说明它们的含义以及接下来该做什么。',
        swarm: '从多个角度看待问题，每个角度以相应专家的名义发言，最后给出一个共同的建议。',
      },
      blocks:
        '用 Markdown 书写。当按钮或卡片比文字更合适时，只回复下面的 JSON，不加代码围栏，只保留需要的块。只有得到过应用 id 时才提及该应用：',
    },
    resendNotice: '这条消息还没有得到回复，点按“重试”可再次发送。',
  },
  conversation: {
    title: '对话',
    pickTitle: '找不到这个对话',
    pickBody: '这个链接没有对应的对话。你的对话都在助理里。',
    pickAction: '打开助理',
    pickActionReading: '打开助理，查看所有对话',
  },
  send: { stillReplying: '请稍等，回复还在生成', warmingUp: '助理正在准备，请稍后再试' },
  sections: { railLabel: '对话与工具', label: { history: '历史', feedback: '反馈', more: '更多' } },
  historySection: {
    listA11y: '过往对话',
    blankTitle: '还没有对话',
    blankBody: '发一条消息，就会出现在这里。',
    backLabel: '全部对话',
    detailA11y: '完整对话',
  },
  moreSection: {
    prefsTitle: '偏好设置',
    fabLabel: '助理按钮',
    fabHint: '在每个页面都能一点即达',
    hapticLabel: '触感反馈',
    hapticHint: '点按时轻轻振动',
    aboutTitle: '关于助理',
    aboutBody: ['助理可能会出错，重要信息请核实。', '你的对话只保存在你的账号下。'],
  },
};
