/*
 * Supplies the Simplified Chinese text for counters, helpers, the task prompt and starter plans;
 * the agent is called 智能体 and an app 应用, so edits are made by hand in each script.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * Done 2 and all 5 give "已完成 2/5". tovraneMeta and tasksMeta hold the same text but are separate
 * keys, so changing one leaves the other as it was. The footer points to the first step marked
 * 未完成, the exact pendingTag, and the two should keep matching.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '已完成 {done}/{all}',
    tasksMeta: '已完成 {done}/{all}',
    stepTasks: '待办',
    stepTovraneActive: '已规划 {count} 项',
    stepAgentAnalysis: '规划一个待办',
    stepSecondBrain: '写一份报告',
  },
  team: {
    visual: {
      name: '插画师',
      role: '把想法变成画面',
    },
    aesthetic: {
      name: '设计顾问',
      role: '把关形式与品味',
    },
    dev: {
      name: '应用开发',
      role: '把计划做成可用的应用',
    },
    writer: {
      name: '写手',
      role: '找到合适的表达',
    },
    analyst: {
      name: '研究员',
      role: '比较、核实并总结',
    },
    general: {
      name: '管家',
      role: '让事情有序推进',
    },
  },
  seed: {
    header: '帮我完成这个待办。',
    taskName: '待办：{title}',
    taskDetail: '详情：{body}',
    assignedAgent: '智能体：{agent}',
    planSection: '计划：\n{plan}',
    footer: '请从第一个未完成的步骤开始，需要什么就问我。',
    doneTag: '完成',
    pendingTag: '未完成',
    noSteps: '还没有计划，请先建议几个步骤。',
  },
  steps: {
    visual: ['收集三张喜欢的图片', '选定颜色和尺寸', '在创作里做出初稿'],
    aesthetic: ['看两个优秀的例子', '记下它们好在哪里', '用到自己的设计上'],
    collaboration: ['列出参与的人', '商定时间', '给大家发一份简短总结'],
    reads: ['选好要读的章节', '放下手机专心读', '记下三点想法'],
    coding: ['写下它该做什么', '做出最小的版本', '试用并修好问题'],
    general: ['写下“{title}”需要什么', '先做最小的一步', '看看还剩什么'],
  },
};
