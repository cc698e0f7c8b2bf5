/*
 * Offers the Korean capsule texts, with on-screen labels kept apart from the fragments used in the
 * request. The template names the scene first and the object before the verb, as Korean word order
 * requires. One piece of grammar, the object particle, is stored with the data instead of in the
 * template.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Nouns include their object particle because it depends on the last sound: '음악을' after a
 * consonant, '스토리보드를' after a vowel. Plain substitution cannot choose between them, so a new shape
 * needs the right one written in, and a noun is unsuitable as a label. The scene is followed by
 * '에', which does not vary, so scenes need no particle. Gift and music begin: '‘친구의 생일’에 맞춰 음악을
 * 만들어 줘'.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: '상황 캡슐',
  sub: '상황을 고르면 두 번 만에 계획 완성',
  flowSub: '두 번 눌러 분위기를 정하고 출발',
  stepMood: '분위기',
  stepShape: '형태',
  stepReady: '출발',
  moodTitle: '어떤 분위기로',
  shapeTitle: '어떤 형태로',
  readyTitle: '계획이 준비됐어요',
  launch: '출발하기',
  back: '뒤로',
  restart: '다시 맞추기',
  prompt: '‘{scene}’에 맞춰 {noun} 만들어 줘: {line}. {brief}',
  seeds: {
    study: {
      label: '공부 시간',
      hint: '잔소리 없는 집중',
      scene: '한 시간의 공부',
      brief: '계속할 힘을 주고 주의를 빼앗지 않게.',
    },
    commute: {
      label: '가는 길',
      hint: '열 정거장, 아이디어 하나',
      scene: '출근길',
      brief: '10분과 한 손이면 충분하게.',
    },
    gift: {
      label: '작은 선물',
      hint: '좋아하는 사람에게',
      scene: '친구의 생일',
      brief: '우리 둘에 대한 진짜 이야기 하나를 담아.',
    },
    kickoff: {
      label: '킥오프',
      hint: '팀이 출발해요',
      scene: '새 프로젝트의 첫날',
      brief: '끝나면 왜 할 만한지 모두 알게.',
    },
    postcard: {
      label: '엽서',
      hint: '지금 있는 곳에서',
      scene: '멀리 있는 친구',
      brief: '장소 하나, 냄새 하나, 놀라움 하나를 담아.',
    },
    deepdive: {
      label: '깊이 파기',
      hint: '질문 하나를 끝까지',
      scene: '떠나지 않는 질문',
      brief: '쉽게 시작해 뜻밖의 곳에서 끝나게.',
    },
  },
  moods: {
    tender: {
      label: '다정하게',
      hint: '판단보다 디테일',
      line: '다정한 목소리로, 판단보다 디테일을, 짧은 문장도 좋게',
    },
    cool: {
      label: '차분한 구조',
      hint: '형용사는 빼고',
      line: '절제되고 짜임새 있게, 남는 형용사는 빼고',
    },
    bright: {
      label: '밝게',
      hint: '조금 엉뚱해도 좋아요',
      line: '밝고 빠르게, 약간의 엉뚱함도 환영',
    },
  },
  shapes: {
    visual: {
      label: '그림 작품',
      hint: '눈에 보이는 표현',
      noun: '그림 작품을',
    },
    music: {
      label: '음악',
      hint: '듣는 버전',
      noun: '음악을',
    },
    manga: {
      label: '스토리보드',
      hint: '보는 버전',
      noun: '스토리보드를',
    },
    video: {
      label: '단편 영상',
      hint: '움직이는 버전',
      noun: '단편 영상을',
    },
    notes: {
      label: '글',
      hint: '완성하는 버전',
      noun: '글을',
    },
    coding: {
      label: '프로토타입',
      hint: '열어 볼 수 있는 버전',
      noun: '앱 프로토타입을',
    },
    assistant: {
      label: '브리프',
      hint: '다시 쓰는 버전',
      noun: '브리프를',
    },
  },
};
