/*
 * Supplies the Korean wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Sentences use the polite "요" style, as in "만들어 드려요", while labels are bare nouns or "-기" forms.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: '나만의 앱 만들기',
  bannerBody: '설명만 하면 만들어 드려요',
  draftBadge: '초안',
  tabCreate: '새 앱',
  tabEvolve: '개선',
  tabTest: '테스트',
  testHint: '앱 페이지를 사용자가 보는 그대로 확인해요. 앱을 고르거나 주소를 입력하세요.',
  inputA11y: '페이지 주소',
  launchApp: '페이지 열기',
  enterUrlToast: '먼저 주소를 입력하세요',
  defaultAppTitle: '테스트 페이지',
  economicConsoleBtn: '경제 콘솔',
  windowLead: '무엇을 하는 앱인지 알려 주면 만들어 드려요. 다른 사람이 사면 크레딧을 받아요.',
};
