/*
 * Korean wording for the screen where a user describes an app, starts from a ready-made idea, and
 * then pays credits to build it or opens a preview; placeholders in braces mark where values go.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * hostingCostExtra is worded to fill {extra}, which follows {needed} with no space, so it must
 * bring its own comma. With 20 credits, 50 needed and 10 for hosting, the toast reads '20크레딧이 있어요.
 * 필요한 크레딧: 50, 그중 호스팅 비용 10.' Template keys such as focusTimer stay in English; just name and
 * prompt are translated.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: '아이디어로 시작하기',
  selectTemplate: '‘{name}’ 아이디어 쓰기',
  nameLabel: '이름',
  namePlaceholder: '차 타이머',
  promptLabel: '무엇을 하는 앱인가요?',
  promptPlaceholder: '차 종류별 타이머, 끝나면 징 소리',
  emptyPromptToast: '먼저 앱을 설명해 주세요',
  promptLoadedToast: '설명을 보낼 준비가 됐어요',
  customApp: '내 앱',
  launchingToast: '{name} 여는 중…',
  createAction: '{cost}크레딧으로 앱 만들기',
  studioAction: '‘만들기’에서 열기',
  previewAction: '미리보기',
  hostingCostExtra: ', 그중 호스팅 비용 {cost}',
  insufficientCreditsToast: '{current}크레딧이 있어요. 필요한 크레딧: {needed}{extra}.',
  creatingHint: '앱을 만들고 있어요. 1분쯤 걸릴 수 있어요. 나가도 계속 만들어져요.',
  deploySuccessToast: '앱이 준비됐어요',
  deployFailedToast: '앱을 만들지 못했어요. 대신 미리보기를 열어요.',
  templates: {
    focusTimer: {
      name: '집중 타이머',
      prompt: '25분 집중하고 5분 쉬는 타이머. 징 소리와 오늘의 횟수 표시.',
    },
    habits: {
      name: '습관 기록',
      prompt: '매일의 습관을 체크하는 목록. 습관별 연속 일수와 월간 달력 포함.',
    },
    tripMoney: {
      name: '여행 경비',
      prompt:
        '함께 여행한 친구들이 누가 무엇을 냈는지 적으면, 누가 누구에게 얼마를 줄지 보여 줘요.',
    },
    checklist: {
      name: '체크리스트',
      prompt: '매일 아침 새로 시작하는 체크리스트. 큰 체크 칸과 다 끝냈을 때의 축하.',
    },
    familyTree: {
      name: '가계도',
      prompt: '이름과 생일, 한 사람마다 짧은 이야기가 있는 가계도. 검색 포함.',
    },
    gifts: {
      name: '선물 아이디어',
      prompt: '사람별 선물 아이디어를 가격과 링크로 정리하고, 전에 준 선물도 확인해요.',
    },
  },
};
