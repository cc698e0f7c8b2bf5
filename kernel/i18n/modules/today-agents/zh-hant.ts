/*
 * Supplies the Traditional Chinese text for counters, helpers, the task prompt and starter plans,
 * with vocabulary of its own, such as 應用程式 for an app and AI 代理 for an agent.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * This wording cannot be regenerated by converting characters from the Simplified table, because
 * terms differ as well as script. The title goes inside 「」, and labels use the full-width colon
 * without a space after it. 未完成 contains 完成, so compare the two tags as whole strings.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '已完成 {done}/{all}',
    tasksMeta: '已完成 {done}/{all}',
    stepTasks: '待辦',
    stepTovraneActive: '已規劃 {count} 項',
    stepAgentAnalysis: '規劃一個待辦',
    stepSecondBrain: '寫一份報告',
  },
  team: {
    visual: {
      name: '插畫師',
      role: '把想法變成畫面',
    },
    aesthetic: {
      name: '設計顧問',
      role: '把關形式與品味',
    },
    dev: {
      name: '應用程式開發',
      role: '把計畫做成可用的應用程式',
    },
    writer: {
      name: '寫手',
      role: '找到合適的表達',
    },
    analyst: {
      name: '研究員',
      role: '比較、核實並總結',
    },
    general: {
      name: '管家',
      role: '讓事情有序推進',
    },
  },
  seed: {
    header: '幫我完成這個待辦。',
    taskName: '待辦：{title}',
    taskDetail: '詳情：{body}',
    assignedAgent: 'AI 代理：{agent}',
    planSection: '計畫：\n{plan}',
    footer: '請從第一個未完成的步驟開始，需要什麼就問我。',
    doneTag: '完成',
    pendingTag: '未完成',
    noSteps: '還沒有計畫，請先建議幾個步驟。',
  },
  steps: {
    visual: ['收集三張喜歡的圖片', '選定顏色和尺寸', '在創作裡做出初稿'],
    aesthetic: ['看兩個優秀的例子', '記下它們好在哪裡', '用到自己的設計上'],
    collaboration: ['列出參與的人', '商定時間', '給大家寄一份簡短總結'],
    reads: ['選好要讀的章節', '放下手機專心讀', '記下三點想法'],
    coding: ['寫下它該做什麼', '做出最小的版本', '試用並修好問題'],
    general: ['寫下「{title}」需要什麼', '先做最小的一步', '看看還剩什麼'],
  },
};
