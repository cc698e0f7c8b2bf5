/*
 * Defines the Dutch texts for twelve AI task categories. Looking up an id returns an object with
 * three strings: what the category is called, what it covers and a catchy tag. No English text is
 * loaded with it, since the neighbouring module is referenced purely as a type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * The plural "video’s" in the script and 'video-analysis' descriptions uses the typographic
 * apostrophe, which can stand in a single-quoted literal without escaping; a straight one would
 * close the string. File formats are in lower case here, "mp3" and "mp4", and AI compounds take a
 * hyphen, as in 'Beeld-AI' and 'Spraak-AI'. Example: aiScenes.chat.badge gives 'Alleskunner'.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Algemene chat',
    description: 'Natuurlijke gesprekken in veel talen en antwoord op alles',
    badge: 'Alleskunner',
  },
  reasoning: {
    name: 'Diep redeneren',
    description: 'Complexe logica, wiskunde en analyse stap voor stap',
    badge: 'Stap voor stap',
  },
  code: {
    name: 'Programmeren',
    description: 'Apps, algoritmes, unittests en fouten opsporen',
    badge: 'Full-stack',
  },
  script: {
    name: 'Storyboard',
    description: 'Storyboards, scripts, camerabewegingen en geluid voor korte video’s',
    badge: 'Bioscoopkwaliteit',
  },
  article: {
    name: 'Diepgravend artikel',
    description: 'Techverhalen, brancherapporten, persberichten en essays',
    badge: 'Diep inzicht',
  },
  novel: {
    name: 'Fictie',
    description: 'Lange romans, meeslepende verhalen, personages en werelden',
    badge: 'Eigen werelden',
  },
  music: {
    name: 'Muziek',
    description: 'Liedjes in veel stijlen, instrumentals en mp3 van hoge kwaliteit',
    badge: 'Echt geluid',
  },
  'video-gen': {
    name: 'Video maken',
    description: 'Van tekst naar video, met camerabewegingen en scherpe mp4',
    badge: 'Direct gerenderd',
  },
  'video-analysis': {
    name: 'Video begrijpen',
    description: 'Sleutelbeelden, gebeurtenissen en inhoud van video’s',
    badge: 'Beeld voor beeld',
  },
  vision: {
    name: 'Beeldherkenning',
    description: 'Beelden herkennen, schermen beoordelen en diagrammen lezen',
    badge: 'Beeld-AI',
  },
  creative: {
    name: 'Creatieve marketing',
    description: 'Reclameteksten, merkstrategieën en brainstormen',
    badge: 'Pakkende ideeën',
  },
  audio: {
    name: 'Spraak en audio',
    description: 'Spraak uitschrijven, geluid herkennen en betekenis over talen heen',
    badge: 'Spraak-AI',
  },
};
