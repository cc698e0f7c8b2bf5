/*
 * Korean texts for eight app ideas, each with a title, a teaser and a request to build the app,
 * typed against the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Speech levels differ on purpose of use: teasers with a full verb end in the polite 요, whereas
 * prompts ask with the plain 만들어 줘, as the reader's own request. Keep the levels apart when adding
 * or rewording an idea.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: '좋은 소식 정원',
    desc: '좋은 일마다 꽃이 돼요',
    prompt: '작은 웹 앱을 만들어 줘: 하루에 좋은 일 하나를 적으면 정원에 꽃으로 자라.',
  },
  dinner: {
    title: '저녁 메뉴 주사위',
    desc: '“뭐 먹지?”는 이제 그만',
    prompt: '작은 웹 앱을 만들어 줘: 요리, 곁들임, 양념 주사위 세 개를 한 번에 굴려 저녁을 정해.',
  },
  tea: {
    title: '예의 바른 차 타이머',
    desc: '삐 소리 대신 흥얼거려요',
    prompt: '다섯 가지 차에 맞고 부드러운 멜로디로 끝나는 타이머를 만들어 줘.',
  },
  stars: {
    title: '나만의 별자리',
    desc: '별을 잇고 이름을 붙여요',
    prompt: '밤하늘이 있는 작은 웹 앱을 만들어 줘: 별을 이어 모양을 만들고 이름을 붙이면 남아.',
  },
  plants: {
    title: '식물 통역기',
    desc: '고사리가 할 말이 있대요',
    prompt: '집 화분을 위한 작은 웹 앱을 만들어 줘: 화분마다 물이 필요할 때 자기 말로 알려 줘.',
  },
  excuses: {
    title: '공손한 핑계',
    desc: '무해하고 엉뚱하고 예의 있게',
    prompt: '누를 때마다 무해하고 엉뚱하고 공손한 핑계를 지어내는 작은 웹 앱을 만들어 줘.',
  },
  piano: {
    title: '비 피아노',
    desc: '방울마다 음 하나',
    prompt: '작은 웹 앱을 만들어 줘: 빗방울이 떨어지고, 누르면 음이 나.',
  },
  stones: {
    title: '주머니 돌',
    desc: '걱정을 무게대로 정리해요',
    prompt: '작은 웹 앱을 만들어 줘: 걱정을 돌에 적고 무게대로 놓은 뒤 하나를 놓아줘.',
  },
};
