/*
 * Puts the names, descriptions and badges of twelve AI task categories into Norwegian. The object
 * is plain data that is built once when the module loads, and all importers then share that one
 * instance. Its declared type is derived from the English texts, without importing them at run
 * time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Treat the object as read-only: a string changed by one importer would be seen by the others too.
 * AI is "KI" in Norwegian, hence 'Bilde-KI' and 'Stemme-KI', unlike the Swedish texts, which keep
 * "AI". An example lookup is aiScenes.script.name, which gives 'Bildemanus'.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Vanlig chat',
    description: 'Naturlige samtaler på mange språk og svar på alt',
    badge: 'Allsidig',
  },
  reasoning: {
    name: 'Dyp resonnering',
    description: 'Kompleks logikk, matematikk og analyse steg for steg',
    badge: 'Steg for steg',
  },
  code: {
    name: 'Programmering',
    description: 'Apper, algoritmer, enhetstester og feilsøking',
    badge: 'Fullstack',
  },
  script: {
    name: 'Bildemanus',
    description: 'Bildemanus, filmmanus, kamerabevegelser og lyd for korte videoer',
    badge: 'Kinokvalitet',
  },
  article: {
    name: 'Dyptgående artikkel',
    description: 'Teknologisaker, bransjerapporter, pressemeldinger og essay',
    badge: 'Dyp innsikt',
  },
  novel: {
    name: 'Skjønnlitteratur',
    description: 'Lange romaner, gripende historier, figurer og verdener',
    badge: 'Egne verdener',
  },
  music: {
    name: 'Musikk',
    description: 'Låter i mange stiler, instrumentalt og MP3 i høy kvalitet',
    badge: 'Ekte lyd',
  },
  'video-gen': {
    name: 'Lag video',
    description: 'Fra tekst til video, med kamerabevegelser og skarp MP4',
    badge: 'Direkte rendring',
  },
  'video-analysis': {
    name: 'Forstå video',
    description: 'Nøkkelbilder, hendelser og innhold i videoer',
    badge: 'Bilde for bilde',
  },
  vision: {
    name: 'Bildeforståelse',
    description: 'Gjenkjenne bilder, vurdere skjermbilder og lese diagrammer',
    badge: 'Bilde-KI',
  },
  creative: {
    name: 'Kreativ markedsføring',
    description: 'Reklametekster, merkevarestrategier og idémyldring',
    badge: 'Ideer som fenger',
  },
  audio: {
    name: 'Stemme og lyd',
    description: 'Tale til tekst, lydgjenkjenning og mening på tvers av språk',
    badge: 'Stemme-KI',
  },
};
