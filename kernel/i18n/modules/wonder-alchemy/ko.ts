/*
 * Provides the Korean text for five creative example cards, keyed by the English definition's
 * type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Tone differs by field: the rain desc speaks politely to the reader with “건너요”, while its prompt
 * uses the plain “건넌다” of a written description. Keep that split when editing.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: '인물',
    title: '창가의 빛',
    desc: '얼굴 하나, 창 하나, 꾸밈없이',
    prompt: '높은 창 옆의 인물 사진: 왼쪽에서 오는 부드러운 햇빛, 단순한 어두운 배경, 차분한 눈',
  },
  desk: {
    tag: '작은 세계',
    title: '책상 위의 도시',
    desc: '종이 집과 해가 된 램프',
    prompt: '나무 책상 위 작은 종이 도시: 램프가 해이고, 한 사람이 집으로 걸어간다',
  },
  rain: {
    tag: '영상',
    title: '아주 느린 비',
    desc: '우산 하나가 길을 건너요',
    prompt: '짧은 슬로모션 장면: 밤비 속에서 노란 우산 하나가 빈 거리를 건넌다',
  },
  roof: {
    tag: '만화',
    title: '옥상의 밤',
    desc: '두 친구와 망원경',
    prompt: '만화 한 쪽: 밤 옥상에서 두 친구가 낡은 망원경으로 새 별을 찾는다',
  },
  teapot: {
    tag: '정물',
    title: '스타 같은 찻주전자',
    desc: '낡은 것에 가장 좋은 빛을',
    prompt: '찌그러진 낡은 찻주전자를 보석처럼: 검은 배경, 테두리 빛 하나, 약간의 김',
  },
};
