/*
 * Offers the Japanese labels for twelve AI task categories. Each id gives access to a name, a
 * description and a badge as fixed strings. Type-only imports supply the expected shape and are
 * erased on compilation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Ids stay in English as lookup keys, so aiScenes.music.badge gives '高音質'. Descriptions are lists
 * joined with "、" and have no closing "。". Latin terms are set off by a space, as in '音声 AI'; keep
 * to this in new text.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'なんでもチャット',
    description: '多言語での自然な会話と、どんな質問への回答も',
    badge: '万能',
  },
  reasoning: {
    name: 'じっくり推論',
    description: '複雑な論理、数学、筋道立てた分析',
    badge: '段階的思考',
  },
  code: {
    name: 'プログラミング',
    description: 'アプリ開発、アルゴリズム、テスト作成、デバッグ',
    badge: 'フルスタック',
  },
  script: {
    name: '絵コンテ・脚本',
    description: 'ショート動画の絵コンテ、脚本、カメラワーク、音の演出',
    badge: '映画品質',
  },
  article: {
    name: '特集記事',
    description: 'テック記事、業界レポート、プレスリリース、論考',
    badge: '深い洞察',
  },
  novel: {
    name: '小説・物語',
    description: '長編小説、引き込まれる物語、キャラクターと世界観',
    badge: '世界観づくり',
  },
  music: {
    name: '音楽づくり',
    description: 'さまざまなジャンルの作詞作曲、インスト曲、高音質 MP3',
    badge: '高音質',
  },
  'video-gen': {
    name: '動画生成',
    description: 'テキストから動画を生成、カメラワーク付きの高画質 MP4',
    badge: '直接レンダリング',
  },
  'video-analysis': {
    name: '動画の理解',
    description: 'キーフレームの抽出、出来事の追跡、動画内容の分析',
    badge: '複数フレーム',
  },
  vision: {
    name: '画像認識',
    description: '画像の認識、UI のレビュー、図表の読み取り',
    badge: 'ビジョン AI',
  },
  creative: {
    name: 'クリエイティブ企画',
    description: 'キャッチコピー、ブランド戦略、アイデア出し',
    badge: '刺さる一言',
  },
  audio: {
    name: '音声',
    description: '文字起こし、音声認識、言語をまたいだ意味の理解',
    badge: '音声 AI',
  },
};
