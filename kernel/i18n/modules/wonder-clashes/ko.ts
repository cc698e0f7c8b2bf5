/*
 * Provides the Korean wording of six debates, each with two replies that take opposite sides.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Replies keep the polite -요 or -죠 ending while most questions are plainer. The a reply backs the
 * first option: in trip it favours planning, and b favours just leaving.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: '창가 자리, 아니면 통로 자리?',
    a: '구름을 안 볼 거면 비행기를 왜 타요.',
    b: '모르는 사람을 넘어가지 않는 것, 그게 자유죠.',
  },
  story: {
    question: '원작 소설, 아니면 영화?',
    a: '내 머릿속 캐스팅은 늘 완벽해요.',
    b: '두 시간과 팝콘이면 다 같이 울 수 있어요.',
  },
  hours: {
    question: '아침형, 아니면 저녁형?',
    a: '좋은 생각은 모두가 깨기 전에 찾아와요.',
    b: '세상은 자정이 지나야 조용해져요.',
  },
  journey: {
    question: '과거로 갈까, 미래로 갈까?',
    a: '스무 살 할머니의 웃음소리를 듣고 싶어요.',
    b: '결국 어떻게 되는지 알고 싶어요.',
  },
  boss: {
    question: '고양이는 좋은 상사가 될까?',
    a: '목표는 분명하고, 휴식은 길고, 잡담은 없어요.',
    b: '모든 계획을 책상에서 떨어뜨릴걸요.',
  },
  trip: {
    question: '여행, 계획할까 그냥 떠날까?',
    a: '즐거움의 절반은 기다리는 시간이에요.',
    b: '제일 좋은 곳은 늘 목록에 없어요.',
  },
};
