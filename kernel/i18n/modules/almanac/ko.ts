/*
 * Gives the Korean wording for fourteen suggestions, each with a short kicker, title and body plus
 * a full prompt. The object is typed through TextsOf from the English ALMANAC_TEXTS, so its keys
 * follow that table. Type-only imports keep the English strings out of this module's run-time
 * dependencies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * Prompts make their request in the casual 줘 form, which new ones should keep. Measured values are
 * written as digits (25분, 10초, 160BPM), while counted things are mostly spelled out (열두 개, 일곱 단계).
 * Values shared by several fields must match: fold has 10초 in title and prompt, and galaxy has 열두
 * 개 in body and prompt.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: '집중',
    title: '숨 쉬는 타이머',
    body: '25분 집중하고 천천히 숨 쉬기',
    prompt: '집중 타이머를 만들어 줘. 25분 일하고 5분 쉬며, 원이 느린 호흡처럼 커졌다 작아져.',
  },
  prototype: {
    kicker: '포스터',
    title: '조용한 밤의 도시',
    body: '불 켜진 창 하나, 부드러운 파랑, 넓은 하늘',
    prompt:
      '조용한 밤 도시의 포스터를 그려 줘. 불 켜진 창 하나, 부드러운 파란색, 넓은 하늘, 글자는 없이.',
  },
  split: {
    kicker: '친구',
    title: '누가 얼마 내지?',
    body: '금액만 넣으면 정산 끝',
    prompt:
      '친구끼리 정산하는 작은 앱을 만들어 줘. 이름과 금액을 넣으면 가장 적은 송금 횟수로 누가 누구에게 낼지 보여 줘.',
  },
  overture: {
    kicker: '아침',
    title: '잠을 깨우는 음악',
    body: '조용히 시작해 밝게 끝나요',
    prompt:
      '잠에서 깰 때 듣는 1분짜리 곡을 만들어 줘. 피아노와 부드러운 현악기로 조용히 시작해 밝게 끝나게.',
  },
  street: {
    kicker: '만화',
    title: '모퉁이 가게 고양이',
    body: '네 컷과 반전 하나',
    prompt: '모퉁이 가게를 운영하는 고양이의 네 컷 만화를 그려 줘. 마지막 컷에는 반전을 넣어 줘.',
  },
  frequency: {
    kicker: '달리기',
    title: '마지막 1km의 비트',
    body: '빠르고 일정하게, 노래 없이',
    prompt: '달리기용 비트를 만들어 줘. 160BPM, 일정한 드럼, 따뜻한 베이스, 보컬 없이.',
  },
  manual: {
    kicker: '설명서',
    title: '비 오는 일요일 설명서',
    body: '집에서 잘 보내는 일곱 단계',
    prompt: '비 오는 일요일을 집에서 즐겁게 보내는 재치 있는 설명서를 짧은 일곱 단계로 써 줘.',
  },
  silent: {
    kicker: '단편',
    title: '말이 없는 영화',
    body: '낯선 두 사람, 우산 하나',
    prompt:
      '짧은 무성 영화를 만들어 줘. 빗속에서 낯선 두 사람이 우산 하나를 함께 써. 따뜻한 빛, 느린 카메라.',
  },
  parallel: {
    kicker: '만약',
    title: '다른 기차',
    body: '작은 선택, 다른 인생',
    prompt: '그날 다른 기차를 탔다면 내가 살았을 인생을 짧은 이야기로 써 줘.',
  },
  echo: {
    kicker: '소식',
    title: '다섯 줄로 보는 한 주',
    body: '새로운 소식을 쉬운 말로',
    prompt: '이번 주 기술 소식을 쉬운 다섯 문장으로 정리하고, 왜 중요한지도 알려 줘.',
  },
  stranger: {
    kicker: '편지',
    title: '낯선 이에게 쓰는 편지',
    body: '버스에서 만난 사람에게 다정한 말을',
    prompt: '버스에서 내 맞은편에 앉은 낯선 사람에게 짧고 다정한 편지를 써 줘.',
  },
  fold: {
    kicker: '사계절',
    title: '10초로 보는 1년',
    body: '나무 한 그루, 네 계절',
    prompt: '나무 한 그루가 사계절을 지나는 10초 영상을 만들어 줘. 늘 같은 자리에서 보여 줘.',
  },
  roam: {
    kicker: '산책',
    title: '미션이 있는 산책',
    body: '작은 것 열 가지 찾기',
    prompt: '어느 도시를 걸어도 찾아볼 수 있는 작은 것 열 가지를 목록으로 써 줘.',
  },
  galaxy: {
    kicker: '밤하늘',
    title: '새 별의 이름',
    body: '이름 열두 개, 이야기 열두 개',
    prompt: '새로운 별 열두 개에 이름을 지어 주고, 이름의 유래를 한 줄씩 써 줘.',
  },
};
