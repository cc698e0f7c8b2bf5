import { CHINESE_SCENES } from '@/kernel/i18n/chinese-scenes';
import { PROMPTS_TEXTS } from '@/kernel/i18n/english/prompts';

/** A kind of work that the platform does. A chat request may name one in place of a model. */
export type AiSceneId = keyof typeof PROMPTS_TEXTS.english.scenes;

export interface SceneMeta {
  scene: string;
  /** In Chinese, as the description and the badge. */
  name: string;
  englishName: string;
  description: string;
  descriptionEn: string;
  recommendedModel: string;
  badge: string;
  badgeEn: string;
  /** How long an answer may get. */
  defaultMaxTokens: number;
}

const MAX_TOKENS: Readonly<Record<AiSceneId, number>> = {
  chat: 4096,
  reasoning: 8192,
  code: 8192,
  script: 4096,
  article: 8192,
  novel: 8192,
  music: 2048,
  'video-gen': 2048,
  'video-analysis': 4096,
  vision: 4096,
  creative: 4096,
  audio: 4096,
};

export const AI_SCENE_CATALOG: readonly SceneMeta[] = (Object.keys(MAX_TOKENS) as AiSceneId[]).map(
  (scene) => {
    const english = PROMPTS_TEXTS.english.scenes[scene];
    return {
      scene,
      ...CHINESE_SCENES[scene],
      englishName: english.name,
      descriptionEn: english.description,
      badgeEn: english.badge,
      recommendedModel: scene,
      defaultMaxTokens: MAX_TOKENS[scene],
    };
  },
);

/** For any id: one that the catalog lacks is served as a chat. */
export function getSceneMeta(scene: string): SceneMeta {
  return (
    AI_SCENE_CATALOG.find((entry) => entry.scene === scene) ?? {
      scene,
      name: '智能助手',
      englishName: 'Smart Assistant',
      description: '多模态智能场景处理',
      descriptionEn: 'Multimodal intelligent scene processing',
      recommendedModel: 'chat',
      badge: '智能助手',
      badgeEn: 'Assistant',
      defaultMaxTokens: 4096,
    }
  );
}
