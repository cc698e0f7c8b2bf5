/*
 * Provides the Japanese strings for to-do progress, helper descriptions, the prompt lines and the
 * suggested plans, as one constant object shaped by the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * Japanese puts the total first, which works because slots are named, not positional: done 2 and
 * all 5 give "5件中2件完了". The pending tag 未完了 contains the done tag 完了, so telling them apart takes
 * a whole-word comparison, not a substring search. Prompt lines use polite requests, while the
 * steps end in plain verb forms.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{all}件中{done}件完了',
    tasksMeta: '{all}件中{done}件完了',
    stepTasks: 'ToDo',
    stepTovraneActive: '{count}件計画済み',
    stepAgentAnalysis: 'ToDoを計画する',
    stepSecondBrain: 'レポートを書く',
  },
  team: {
    visual: {
      name: 'イラストレーター',
      role: 'アイデアを絵にします',
    },
    aesthetic: {
      name: 'デザイン相談役',
      role: '形と見た目を整えます',
    },
    dev: {
      name: 'アプリ開発者',
      role: '計画を動くアプリにします',
    },
    writer: {
      name: 'ライター',
      role: 'ぴったりの言葉を見つけます',
    },
    analyst: {
      name: 'リサーチャー',
      role: '比べて確かめ、まとめます',
    },
    general: {
      name: 'まとめ役',
      role: '物事を前に進めます',
    },
  },
  seed: {
    header: 'このToDoを片づけるのを手伝ってください。',
    taskName: 'ToDo：{title}',
    taskDetail: '詳細：{body}',
    assignedAgent: 'エージェント：{agent}',
    planSection: '計画：\n{plan}',
    footer: '最初の未完了の手順から始めて、必要なことは聞いてください。',
    doneTag: '完了',
    pendingTag: '未完了',
    noSteps: 'まだ計画がありません。まず手順をいくつか提案してください。',
  },
  steps: {
    visual: ['好きな画像を3枚集める', '色とサイズを決める', '「作成」で下書きを作る'],
    aesthetic: ['よい例を2つ見る', 'よい点を書き出す', '自分のデザインで試す'],
    collaboration: ['参加する人を書き出す', '日程を決める', '全員に短いまとめを送る'],
    reads: ['読む章を選ぶ', 'スマホを置いて読む', '考えを3つ書き留める'],
    coding: ['何ができればよいか書き出す', '最小限のものを作る', '試して直す'],
    general: ['「{title}」に必要なことを書き出す', '一番小さなことから始める', '残りを確認する'],
  },
};
