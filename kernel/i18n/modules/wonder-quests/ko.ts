/*
 * Gives the six wonder quests in Korean.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Number style follows the counter: digits with 30초, 10초 and 9번, native words in 네 컷 and 다섯 줄.
 * Only the door description is a full polite request (주세요); the others are phrases that describe
 * the work.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: '그림',
    title: '생쥐를 위한 문',
    description: '도시에서 가장 작은 문을 그리고, 누가 사는지 살짝 알려 주세요',
  },
  kettle: {
    badge: '음악',
    title: '주전자 서곡',
    description: '물 끓는 소리로 시작하는 30초 음악',
  },
  sock: {
    badge: '영상',
    title: '양말은 어디로 갈까',
    description: '잃어버린 양말 한 짝의 대모험을 담은 10초 영상',
  },
  bus: {
    badge: '만화',
    title: '9번 버스의 영웅',
    description: '남는 표 한 장으로 아침을 구하는 네 컷 만화',
  },
  moon: {
    badge: '글',
    title: '달에게 쓰는 편지',
    description: '요즘 이 아래에서 달이 놓친 일을 다섯 줄로',
  },
  plant: {
    badge: '앱',
    title: '식물을 위한 라디오',
    description: '식물에게 인사하고 물 줄 때를 알려 주는 작은 앱',
  },
};
