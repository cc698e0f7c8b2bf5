/*
 * Korean texts of the about page, in the polite 요 style, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * In editionBody the ending 예요 fits an app name that ends in a vowel; after a consonant it is 이에요.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: '앱 정보',
  versionLabel: '버전',
  versionCopied: '버전을 복사했어요',
  updateLabel: '업데이트가 있어요',
  updateHint: '스토어에서 새 버전을 확인하세요',
  infoTitle: '알아 두세요',
  infoCaption: '이 앱과 내 데이터에 대해',
  openHint: '읽기',
  editionTitle: '이 버전에 대해',
  editionBody:
    '휴대폰용 Orvanta예요. 새 기능은 업데이트로 추가돼요. 차례대로 열리는 기능도 있어서 친구의 화면과 조금 다를 수 있어요.',
  dataTitle: '내 데이터',
  dataBody:
    '검색 기록, 임시 저장, 최근에 연 앱은 이 기기에 저장돼요. 작품, 메모, 크레딧은 계정에 있어서 어디서 로그인해도 볼 수 있어요. 기기에 저장된 내용은 이 설정에서 지울 수 있어요.',
};
