/*
 * Carries the Korean labels for twelve AI task categories, with a name, a description and a badge
 * under each id. The strings need no formatting before use, and the imports exist only for type
 * checking.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * The code and vision entries sit on one line but have the same fields as the others. Keys are not
 * translated: aiScenes['video-gen'].name gives '영상 만들기', with brackets required by the hyphen.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: '일반 대화',
    description: '여러 언어로 나누는 자연스러운 대화와 폭넓은 답변',
    badge: '만능',
  },
  reasoning: {
    name: '심층 추론',
    description: '복잡한 논리, 수학, 단계별 분석',
    badge: '단계별 사고',
  },
  code: { name: '코딩', description: '앱 개발, 알고리즘, 단위 테스트, 디버깅', badge: '풀스택' },
  script: {
    name: '스토리보드',
    description: '짧은 영상 콘티, 대본, 카메라 워크, 음향 기획',
    badge: '영화급',
  },
  article: {
    name: '심층 기사',
    description: '기술 기사, 산업 보고서, 보도자료, 심층 에세이',
    badge: '깊은 통찰',
  },
  novel: {
    name: '소설과 이야기',
    description: '장편 웹소설, 몰입감 있는 전개, 인물과 세계관',
    badge: '세계관',
  },
  music: {
    name: '음악 만들기',
    description: '다양한 장르의 작사·작곡, 연주곡, 고음질 MP3',
    badge: '네이티브 오디오',
  },
  'video-gen': {
    name: '영상 만들기',
    description: '텍스트로 만드는 영상, 카메라 움직임, 고화질 MP4',
    badge: '네이티브 렌더링',
  },
  'video-analysis': {
    name: '영상 이해',
    description: '핵심 장면 추출, 사건 추적, 영상 내용 분석',
    badge: '멀티 프레임',
  },
  vision: { name: '이미지 인식', description: '이미지 인식, UI 검토, 도표 분석', badge: '비전 AI' },
  creative: {
    name: '크리에이티브 기획',
    description: '마케팅 문구, 브랜드 전략, 아이디어 발상',
    badge: '눈길 끄는 한 줄',
  },
  audio: {
    name: '음성',
    description: '음성 받아쓰기, 오디오 인식, 언어를 넘나드는 의미 이해',
    badge: '음성 AI',
  },
};
