/*
 * Korean texts for quick actions and device features in the polite 요 style.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * alarms uses 알림, which is also the common word for notifications, and silentAlarms builds on it,
 * so change both together. describeImage is a complete request to analyse a picture and keeps its
 * full stop.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: '오늘은 이미 체크했어요',
  habitCheckinSuccess: '체크했어요',
  focusSuccess: '집중 시간을 기록했어요',
  taskSuccess: '할 일을 완료했어요',
  noteFailed: '메모를 클라우드에 저장하지 못했어요',
  noteSynced: '메모를 클라우드에 저장했어요',
  confirm: '확인',
  cancel: '취소',
  pleaseSelect: '선택해 주세요',
  biometricPrompt: '본인 확인이 필요해요',
  biometricFallback: '화면 잠금 사용',
  signInRequired: '계속하려면 로그인해 주세요',
  actionSubmitFailed: '보내지 못했어요. 다시 시도해 주세요',
  serverFormatError: '서버에 문제가 생겼어요. 나중에 다시 시도해 주세요',
  networkNotConnected: '오프라인 상태예요. 연결을 확인해 주세요',
  noteTitle: '빠른 메모',
  describeImage: '이 이미지의 핵심 정보, 대상, 장면을 자세히 분석하고 설명해 주세요.',
  alarms: '알림',
  silentAlarms: '무음 알림',
  saveImage: '이미지 저장',
};
