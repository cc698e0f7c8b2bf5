/*
 * Provides the Korean strings for the same four areas of the to-do screen: counters, helper team,
 * prompt text and starter plans, with the key structure taken from English at type level.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * The total comes before the finished count, so done 2 and all 5 read "5개 중 2개 완료". Three tones
 * are kept apart: roles end in polite 해요 forms, prompt lines use casual speech as from the user,
 * and steps are noun forms in -기. A new line should follow the tone of its group.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{all}개 중 {done}개 완료',
    tasksMeta: '{all}개 중 {done}개 완료',
    stepTasks: '할 일',
    stepTovraneActive: '{count}개 계획됨',
    stepAgentAnalysis: '할 일 계획하기',
    stepSecondBrain: '보고서 쓰기',
  },
  team: {
    visual: {
      name: '일러스트레이터',
      role: '아이디어를 그림으로 만들어요',
    },
    aesthetic: {
      name: '디자인 길잡이',
      role: '형태와 느낌을 다듬어요',
    },
    dev: {
      name: '앱 개발자',
      role: '계획을 앱으로 만들어요',
    },
    writer: {
      name: '작가',
      role: '알맞은 말을 찾아요',
    },
    analyst: {
      name: '조사원',
      role: '비교하고 확인해 정리해요',
    },
    general: {
      name: '정리 도우미',
      role: '일이 계속 나아가게 해요',
    },
  },
  seed: {
    header: '이 할 일을 끝내도록 도와줘.',
    taskName: '할 일: {title}',
    taskDetail: '내용: {body}',
    assignedAgent: '에이전트: {agent}',
    planSection: '계획:\n{plan}',
    footer: '첫 번째 남은 단계부터 시작하고, 필요한 건 물어봐 줘.',
    doneTag: '완료',
    pendingTag: '남음',
    noSteps: '아직 계획이 없어. 먼저 몇 단계를 제안해 줘.',
  },
  steps: {
    visual: ['마음에 드는 이미지 3장 모으기', '색과 크기 정하기', '‘만들기’에서 초안 만들기'],
    aesthetic: ['좋은 예 두 가지 보기', '좋은 점 적어 두기', '내 디자인에 적용해 보기'],
    collaboration: ['함께할 사람 적기', '날짜 정하기', '모두에게 짧은 요약 보내기'],
    reads: ['읽을 장 고르기', '휴대폰 없이 읽기', '생각 세 가지 적기'],
    coding: ['무엇을 해야 하는지 적기', '가장 작은 버전 만들기', '써 보고 고치기'],
    general: ['‘{title}’에 필요한 것 적기', '가장 작은 것부터 하기', '남은 것 확인하기'],
  },
};
