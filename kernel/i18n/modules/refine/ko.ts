/*
 * Supplies Korean prompt pieces for rewriting a message as one request.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * Unlike the Japanese openings, these need their trailing space, because Korean puts one between
 * sentences.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: '이 메시지는 ‘{kind}’ 종류의 작품을 만들어 달라는 요청입니다. ',
  createDefault: '이 메시지는 작품을 만들어 달라는 요청입니다. ',
  noteChat: '이 메시지는 사용자의 메모에 관한 대화의 일부입니다. ',
  assistantChat: '이 메시지는 어시스턴트에게 보내는 것입니다. ',
  instruction:
    '같은 언어로 명확하고 빠짐없는 하나의 요청으로 다시 쓰세요. 바람, 사실, 이름, 숫자, 링크를 모두 남기고, 아무것도 덧붙이지 말고, 요청을 실행하지 마세요. 8000자 미만으로 쓰세요. 따옴표나 설명 없이 다시 쓴 요청만 답하세요.',
};
