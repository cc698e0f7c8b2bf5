/*
 * Defines what the game lab says in Korean, as plain nested data read by property access. Two
 * levels of text live side by side: four strings for the section as a whole, and per-entry strings
 * grouped under `items` by a language-independent id. Because those ids match the ones in the
 * Indonesian, Italian, Japanese and Dutch tables, code holding an id can switch language by
 * switching tables and keep the rest of the path unchanged. The export name is the same in those
 * tables too, so a module importing more than one of them needs an alias or a namespace import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Two voices are kept apart. The `seed` strings are casual requests ending in 줘, spoken by the
 * user, while many slice texts use the 요 ending and speak to the user; swapping them would reverse
 * who is talking. The `cta` labels are mostly noun forms in 기, such as 뽑기. Slice order can carry
 * meaning: in `cyber_lots`, indexes 0, 1 and 2 are 대길, 길 and 소길, running from great to small luck,
 * so sorting or inserting in the middle breaks the scale. `const` fixes only the binding; the
 * object is not frozen, and importers share one instance.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: '놀이 실험실',
  sub: '잠깐 시간 날 때 해 볼 만한 것들',
  hot: '인기',
  relax: '휴식',
  items: {
    'cat-battle': {
      title: '고양이 카드',
      body: '변이시켜 최강으로',
      cta: '플레이',
      seed: '고양이 영웅의 수집 카드를 그려 줘.',
      slices: [
        {
          title: '수염 선장',
          text: '싸움 내내 낮잠 자고도 이겨요',
        },
        {
          title: '레이저 발',
          text: '자기 빨간 점을 쫓아다녀요',
        },
        {
          title: '솜털 남작',
          text: '털 날리기로 적을 물리쳐요',
        },
      ],
    },
    'wooden-fish': {
      title: '목탁',
      body: '두드리고, 숨 쉬고, 내려놓기',
      cta: '두드리기',
      seed: '목탁 소리가 들어간 차분한 반복 음악을 만들어 줘.',
      slices: [
        {
          title: '걱정 하나 덜기',
          text: '나중에 해도 될 일을 위해 한 번',
        },
        {
          title: '조용한 1분',
          text: '아무것도 안 해도 돼요',
        },
        {
          title: '작은 고마움',
          text: '오늘 친절했던 사람을 위해',
        },
      ],
    },
    'dream-parser': {
      title: '꿈 풀이',
      body: '그 꿈은 무슨 뜻이었을까?',
      cta: '풀어 보기',
      seed: '꿈에 관한 짧은 만화를 그려 줘.',
      slices: [
        {
          title: '하늘 날기',
          text: '무언가가 전보다 가벼워졌어요',
        },
        {
          title: '끝없는 계단',
          text: '너무 빨리 도착하고 싶은가 봐요',
        },
        {
          title: '잃어버린 열쇠',
          text: '답은 알지만 아직 믿지 않아요',
        },
      ],
    },
    'meteor-shower': {
      title: '유성우',
      body: '소원을 빌어요',
      cta: '보기',
      seed: '별똥별이 떨어지는 밤의 짧은 영상을 만들어 줘.',
      slices: [
        {
          title: '첫 번째 별',
          text: '내일 시작할 수 있는 걸 빌어요',
        },
        {
          title: '한꺼번에 둘',
          text: '하나는 나에게, 하나는 다른 이에게',
        },
        {
          title: '느린 별',
          text: '천천히요. 기다려 줘요.',
        },
      ],
    },
    'cyber-tarot': {
      title: '타로',
      body: '오늘의 카드 한 장',
      cta: '뽑기',
      seed: '타로 카드 한 장의 짧은 풀이를 써 줘.',
      slices: [
        {
          title: '등불',
          text: '내가 아는 걸 누군가 필요로 해요',
        },
        {
          title: '다리',
          text: '먼저 말을 걸어요',
        },
        {
          title: '정원',
          text: '당기지 않으면 자라요',
        },
      ],
    },
    'food-scan': {
      title: '음식 스캔',
      body: '눈으로 맛보는 한 접시',
      cta: '맛보기',
      seed: '요리 하나의 레시피 카드를 써 줘.',
      slices: [
        {
          title: '토마토 수프',
          text: '햇살, 훈연, 꿀 조금',
        },
        {
          title: '된장 가지구이',
          text: '짭짤함, 캐러멜, 따뜻한 흙',
        },
        {
          title: '레몬 케이크',
          text: '새콤하고 부드럽고 고소해요',
        },
      ],
    },
    'price-agent': {
      title: '가격 탐정',
      body: '좋은 값 알아보는 법',
      cta: '찾기',
      seed: '적당한 가격을 찾도록 차근차근 도와줘.',
      slices: [
        {
          title: '러닝화',
          text: '작년 모델이 더 쌀 때가 많아요',
        },
        {
          title: '중고 자전거',
          text: '마지막으로 고친 곳을 물어봐요',
        },
        {
          title: '헤드폰',
          text: '다음 제품이 나올 때까지 기다려요',
        },
      ],
    },
    'pixel-dungeon': {
      title: '픽셀 던전',
      body: '짧은 모험',
      cta: '주사위 굴리기',
      seed: '픽셀 아트로 던전 방을 그려 줘.',
      slices: [
        {
          title: '이끼 문',
          text: '트롤이 수수께끼를 듣고 싶어 해요',
        },
        {
          title: '가라앉은 홀',
          text: '물 아래에서 무언가 웅웅거려요',
        },
        {
          title: '종이 용',
          text: '비만 무서워해요',
        },
      ],
    },
    'paradox-crusher': {
      title: '역설 깨기',
      body: '금이 갈 때까지 생각하기',
      cta: '깨 보기',
      seed: '역설 하나를 풀어내는 짧은 글을 써 줘.',
      slices: [
        {
          title: '배',
          text: '판자가 다 새것이면 같은 배일까요?',
        },
        {
          title: '거짓말쟁이',
          text: '“나는 지금 거짓말 중.” 참일까요?',
        },
        {
          title: '모래 더미',
          text: '몇 번째 알갱이부터 더미일까요?',
        },
      ],
    },
    'cyber-debater': {
      title: '사이버 논객',
      body: '늘 반대편에 서요',
      cta: '토론하기',
      seed: '반대편에 서서 한 번에 한 가지씩 나와 토론해 줘.',
      slices: [
        {
          title: '파인애플 피자',
          text: '단맛은 짠맛 옆이 제자리예요',
        },
        {
          title: '이른 아침',
          text: '좋은 생각은 자정 넘어 와요',
        },
        {
          title: '종이책',
          text: '이런 향이 나는 화면은 없죠',
        },
      ],
    },
    'monochrome-svg': {
      title: '단색 아이콘',
      body: '적게 그려 많이 말하기',
      cta: '그리기',
      seed: '한 가지 색으로 단순한 아이콘을 그려 줘.',
      slices: [
        {
          title: '잠든 여우',
          text: '곡선 세 개면 충분해요',
        },
        {
          title: '등대',
          text: '빛은 비워 두세요',
        },
        {
          title: '종이비행기',
          text: '접힌 선만',
        },
      ],
    },
    'time-machine': {
      title: '타임머신',
      body: '다른 해와 이야기하기',
      cta: '떠나기',
      seed: '다른 시대에서 온 친절한 안내자가 되어 질문에 답해 줘.',
      slices: [
        {
          title: '1900년 파리',
          text: '박람회 첫날의 빵집 주인',
        },
        {
          title: '2100년',
          text: '도시 옥상의 정원사',
        },
        {
          title: '고대 이집트',
          text: '코에 잉크 묻은 서기',
        },
      ],
    },
    'dream-director': {
      title: '꿈의 감독',
      body: '네 장면의 꿈',
      cta: '찍기',
      seed: '네 장면으로 된 짧은 영상을 만들어 줘.',
      slices: [
        {
          title: '막차',
          text: '빈 좌석과 빨간 풍선 하나',
        },
        {
          title: '6월의 눈',
          text: '아이 하나만 올려다봐요',
        },
        {
          title: '거꾸로 된 집',
          text: '천장에 차를 따라요',
        },
      ],
    },
    'retro-rpg': {
      title: '레트로 영웅',
      body: '나는 어떤 영웅일까?',
      cta: '고르기',
      seed: '옛날 롤플레잉 게임의 영웅을 그려 줘.',
      slices: [
        {
          title: '지도 도둑',
          text: '집으로 가는 길만 몰라요',
        },
        {
          title: '수프 마법사',
          text: '국자로 치료해요',
        },
        {
          title: '조용한 기사',
          text: '귀 기울여 이겨요',
        },
      ],
    },
    zen_breath: {
      title: '숨 쉬는 자리',
      body: '들이쉬고, 멈추고, 내쉬기',
      cta: '호흡하기',
      seed: '호흡에 맞춰 읽을 차분한 글을 써 줘.',
      slices: [
        {
          title: '항구',
          text: '잔잔한 물, 배 한 척',
        },
        {
          title: '숲',
          text: '나무 사이의 빛',
        },
        {
          title: '첫눈',
          text: '모든 소리가 부드러워요',
        },
      ],
    },
    cyber_lots: {
      title: '행운 뽑기',
      body: '흔들어 봐요',
      cta: '흔들기',
      seed: '짧고 다정한 운세를 써 줘.',
      slices: [
        {
          title: '대길',
          text: '오늘 첫 엉뚱한 제안에 좋다고 해요',
        },
        {
          title: '길',
          text: '방금 떠오른 사람에게 전화해요',
        },
        {
          title: '소길',
          text: '먼 길로 가요. 더 예뻐요.',
        },
      ],
    },
  },
};
