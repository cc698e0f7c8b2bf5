/*
 * Gives the French texts that describe twelve AI task categories. Every category carries the same
 * three strings, so code can treat the entries uniformly whichever id it holds. Nothing is
 * computed on load beyond building the object, and the type-only imports mean that it has no
 * run-time dependencies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Apostrophes inside the strings are the typographic ’ and not the straight quote, as in
 * 'Reconnaissance d’images, revue d’interfaces et lecture de schémas'. A straight one would end
 * the single-quoted literal early unless it were escaped. Keys remain untranslated:
 * aiScenes.audio.badge gives 'IA vocale', and 'video-gen' needs quotes because a hyphen is not
 * allowed in a bare property name.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Discussion générale',
    description: 'Des échanges naturels dans toutes les langues et des réponses à tout',
    badge: 'Polyvalent',
  },
  reasoning: {
    name: 'Raisonnement',
    description: 'Logique complexe, mathématiques et analyse pas à pas',
    badge: 'Pas à pas',
  },
  code: {
    name: 'Programmation',
    description: 'Applications, algorithmes, tests unitaires et débogage',
    badge: 'Full-stack',
  },
  script: {
    name: 'Storyboard',
    description: 'Storyboards, scénarios, mouvements de caméra et son pour vidéos courtes',
    badge: 'Qualité cinéma',
  },
  article: {
    name: 'Article de fond',
    description: 'Dossiers tech, études sectorielles, communiqués et essais',
    badge: 'Analyse poussée',
  },
  novel: {
    name: 'Roman et fiction',
    description: 'Romans au long cours, intrigues prenantes, personnages et univers',
    badge: 'Univers',
  },
  music: {
    name: 'Musique',
    description: 'Chansons de tous styles, instrumentaux et MP3 haute fidélité',
    badge: 'Son natif',
  },
  'video-gen': {
    name: 'Création vidéo',
    description: 'Du texte à la vidéo, mouvements de caméra et MP4 haute définition',
    badge: 'Rendu natif',
  },
  'video-analysis': {
    name: 'Analyse vidéo',
    description: 'Images clés, suivi des événements et compréhension des vidéos',
    badge: 'Image par image',
  },
  vision: {
    name: 'Vision',
    description: 'Reconnaissance d’images, revue d’interfaces et lecture de schémas',
    badge: 'IA visuelle',
  },
  creative: {
    name: 'Marketing créatif',
    description: 'Accroches, stratégies de marque et remue-méninges',
    badge: 'Idées fortes',
  },
  audio: {
    name: 'Voix et audio',
    description: 'Transcription, reconnaissance audio et sens d’une langue à l’autre',
    badge: 'IA vocale',
  },
};
