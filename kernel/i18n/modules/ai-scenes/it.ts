/*
 * Keeps the Italian texts for twelve AI task categories in one constant object. The path is short:
 * a category id selects an entry, and the entry yields its name, description or badge. The shape
 * comes from the English module by way of its type, so the two must change together when
 * categories are added or removed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Lengths vary a good deal, which matters where space is tight: the badge of chat is 'Tuttofare',
 * while that of 'video-analysis' is 'Fotogramma per fotogramma', more than twice as long. AI is
 * written "IA" in 'IA visiva' and 'IA vocale'. Some established English words, such as
 * "Storyboard" and "Full-stack", are left as they are.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Chat generale',
    description: 'Dialogo naturale in molte lingue e risposte a tutto',
    badge: 'Tuttofare',
  },
  reasoning: {
    name: 'Ragionamento',
    description: 'Logica complessa, matematica e analisi passo dopo passo',
    badge: 'Passo dopo passo',
  },
  code: {
    name: 'Programmazione',
    description: 'App, algoritmi, test unitari e ricerca degli errori',
    badge: 'Full-stack',
  },
  script: {
    name: 'Storyboard',
    description: 'Storyboard, sceneggiature, movimenti di camera e suono per video brevi',
    badge: 'Da cinema',
  },
  article: {
    name: 'Articolo di approfondimento',
    description: 'Servizi di tecnologia, report di settore, comunicati e saggi',
    badge: 'Analisi profonda',
  },
  novel: {
    name: 'Narrativa',
    description: 'Romanzi lunghi, storie avvincenti, personaggi e mondi',
    badge: 'Mondi propri',
  },
  music: {
    name: 'Musica',
    description: 'Canzoni di molti generi, brani strumentali e MP3 ad alta fedeltà',
    badge: 'Audio nativo',
  },
  'video-gen': {
    name: 'Creare video',
    description: 'Dal testo al video, con movimenti di camera e MP4 ad alta risoluzione',
    badge: 'Rendering nativo',
  },
  'video-analysis': {
    name: 'Analisi video',
    description: 'Fotogrammi chiave, eventi e comprensione dei video',
    badge: 'Fotogramma per fotogramma',
  },
  vision: {
    name: 'Visione',
    description: 'Riconoscimento di immagini, revisione di interfacce e lettura di grafici',
    badge: 'IA visiva',
  },
  creative: {
    name: 'Marketing creativo',
    description: 'Testi pubblicitari, strategie di marca e brainstorming',
    badge: 'Idee che colpiscono',
  },
  audio: {
    name: 'Voce e audio',
    description: 'Trascrizione, riconoscimento audio e significato tra le lingue',
    badge: 'IA vocale',
  },
};
