/*
 * Korean showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * 일 is a counter with no plural, so daysUnit reads correctly after any number.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: { holiday: '휴일 플래너', ledger: '똑똑한 가계부', todo: '할 일 관리', current: '현재 앱' },
  domains: {
    finance: '가계부와 예산',
    focus: '시간 관리와 집중',
    tasks: '할 일과 메모',
    music: '음악과 사운드',
    art: '영감과 비주얼 아트',
    calc: '계산과 과학 도구',
  },
  evolution: {
    defaultRequirement: '앱의 기능과 사용성 전반 개선',
    defaultMemoItem: '신선한 식재료와 과일 사기',
    toastChart: '통계 대시보드를 업데이트했어요',
    toastExport: 'CSV 보고서를 내보내는 중…',
    daysUnit: '일',
  },
};
