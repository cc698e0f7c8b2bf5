/*
 * Lists twelve AI task categories with their Swedish name, description and badge. The ids form the
 * link between languages, while the strings beneath them are free to differ in wording and length.
 * The English module is used at compile time only, as the source of the shape.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Swedish keeps "AI" and joins it with a hyphen, as in 'Bild-AI' and 'Röst-AI'. "Fullstack" is one
 * word here, whereas several other languages write "Full-stack". Ids with a hyphen are quoted and
 * must be read with brackets: aiScenes['video-analysis'].badge gives 'Bild för bild'.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Allmän chatt',
    description: 'Naturliga samtal på många språk och svar på allt',
    badge: 'Allroundare',
  },
  reasoning: {
    name: 'Djupt resonemang',
    description: 'Komplex logik, matematik och analys steg för steg',
    badge: 'Steg för steg',
  },
  code: {
    name: 'Programmering',
    description: 'Appar, algoritmer, enhetstester och felsökning',
    badge: 'Fullstack',
  },
  script: {
    name: 'Bildmanus',
    description: 'Bildmanus, filmmanus, kamerarörelser och ljud för korta videor',
    badge: 'Bioklass',
  },
  article: {
    name: 'Fördjupande artikel',
    description: 'Teknikreportage, branschrapporter, pressmeddelanden och essäer',
    badge: 'Djup insikt',
  },
  novel: {
    name: 'Skönlitteratur',
    description: 'Långa romaner, gripande berättelser, karaktärer och världar',
    badge: 'Egna världar',
  },
  music: {
    name: 'Musik',
    description: 'Låtar i många stilar, instrumentalt och MP3 i hög kvalitet',
    badge: 'Äkta ljud',
  },
  'video-gen': {
    name: 'Skapa video',
    description: 'Från text till video, med kamerarörelser och skarp MP4',
    badge: 'Direkt rendering',
  },
  'video-analysis': {
    name: 'Förstå video',
    description: 'Nyckelbilder, händelser och innehåll i videor',
    badge: 'Bild för bild',
  },
  vision: {
    name: 'Bildförståelse',
    description: 'Känna igen bilder, granska gränssnitt och läsa diagram',
    badge: 'Bild-AI',
  },
  creative: {
    name: 'Kreativ marknadsföring',
    description: 'Reklamtexter, varumärkesstrategier och idéarbete',
    badge: 'Idéer som fastnar',
  },
  audio: {
    name: 'Röst och ljud',
    description: 'Tal till text, ljudigenkänning och betydelse mellan språk',
    badge: 'Röst-AI',
  },
};
