/*
 * Korean consent wording for app requests, link-driven steps and reminder timing, in the polite -요
 * style.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * The particle 에서 has one form after any name, and in linkTask the fixed noun 앱 carries 을, so no
 * string has to adapt to the final sound of {app}.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '‘{app}’에서 마이크를 사용하려고 해요',
  camera: '‘{app}’에서 카메라를 사용하려고 해요',
  location: '‘{app}’에서 내 위치를 확인하려고 해요',
  clipboard: '‘{app}’에서 복사한 내용을 읽으려고 해요',
  credits: '‘{app}’에서 내 크레딧을 사용하려고 해요',
  onlyOnce: '허용하면 이 앱에서는 다시 묻지 않아요.',
  allow: '허용',
  deny: '허용 안 함',
  linkTask: '링크가 ‘{app}’ 앱을 대신 조작하게 할까요?',
  typeStep: '‘{text}’ 입력',
  tapStep: '‘{name}’ 탭',
  useStep: '‘{name}’ 조작',
  placeStep: '페이지의 한 곳을 탭',
  notifications: '‘{app}’에서 알림을 보내려고 해요',
  onTime: '알림을 제시간에 받을까요?',
  onTimeWhy:
    '허용하지 않으면 최대 1시간까지 늦게 올 수 있어요. 다음에 열리는 설정에서 허용해 주세요.',
};
