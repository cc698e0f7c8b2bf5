/*
 * Korean texts for choosing an app version and requesting an improvement.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Particles follow fixed nouns, as in '{ver} 링크를', and not the placeholder. Their form depends on
 * the preceding sound, so this wording fits any version text.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: '앱을 고르고 버전을 살펴본 뒤 바꿀 점을 알려 주세요.',
  idLabel: '앱 ID',
  versionLabel: '버전',
  openVersion: '버전 열기',
  promptLabel: '무엇을 바꿀까요?',
  promptPlaceholder: '주간 요약과 더 큰 버튼',
  evolveAction: '개선 요청하기',
  invalidIdToast: '먼저 앱을 고르거나 앱 ID를 입력해 주세요',
  latestLabel: '최신',
  launchingToast: '{ver} 여는 중: {id}',
  appTitleVer: '미리보기 {ver}',
  copiedToast: '{ver} 링크를 복사했어요',
  copyFailedToast: '링크를 복사하지 못했어요',
  evolveInstructionPrompt: '앱 {id} 개선: {prompt}',
  evolvePromptLoadedToast: '요청을 보낼 준비가 됐어요',
  emptyPromptToast: '먼저 바꿀 점을 알려 주세요',
};
