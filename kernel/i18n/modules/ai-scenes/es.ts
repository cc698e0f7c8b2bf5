/*
 * Provides the Spanish names, descriptions and badges for twelve AI task categories. The data is
 * static: a reader picks a category by id and then one of its three strings, with no function or
 * formatting step in between. Its shape is tied to the English texts through a type that leaves no
 * trace in the emitted JavaScript.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Adding or renaming a category means touching the English module too, because the annotation is
 * computed from the type of AI_SCENES_TEXTS. Terms are kept consistent across entries: AI becomes
 * "IA" in 'IA visual' and 'IA de voz', and video is spelled "vídeo", with the accent, throughout.
 * As an example, aiScenes['video-analysis'].name gives 'Analizar vídeo'.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Chat general',
    description: 'Conversación natural en muchos idiomas y respuestas a todo',
    badge: 'Todoterreno',
  },
  reasoning: {
    name: 'Razonamiento',
    description: 'Lógica compleja, matemáticas y análisis paso a paso',
    badge: 'Paso a paso',
  },
  code: {
    name: 'Programación',
    description: 'Aplicaciones, algoritmos, pruebas unitarias y depuración',
    badge: 'Full-stack',
  },
  script: {
    name: 'Guion gráfico',
    description: 'Storyboards, guiones, movimientos de cámara y sonido para vídeos cortos',
    badge: 'Calidad de cine',
  },
  article: {
    name: 'Artículo a fondo',
    description: 'Reportajes de tecnología, informes del sector, notas de prensa y ensayos',
    badge: 'Análisis profundo',
  },
  novel: {
    name: 'Novela y ficción',
    description: 'Novelas largas, historias envolventes, personajes y mundos',
    badge: 'Mundos propios',
  },
  music: {
    name: 'Música',
    description: 'Canciones de muchos estilos, instrumentales y MP3 de alta fidelidad',
    badge: 'Audio nativo',
  },
  'video-gen': {
    name: 'Crear vídeo',
    description: 'De texto a vídeo, con movimientos de cámara y MP4 en alta resolución',
    badge: 'Render nativo',
  },
  'video-analysis': {
    name: 'Analizar vídeo',
    description: 'Fotogramas clave, seguimiento de sucesos y comprensión de vídeos',
    badge: 'Fotograma a fotograma',
  },
  vision: {
    name: 'Visión',
    description: 'Reconocimiento de imágenes, revisión de interfaces y lectura de gráficos',
    badge: 'IA visual',
  },
  creative: {
    name: 'Marketing creativo',
    description: 'Textos publicitarios, estrategias de marca y lluvia de ideas',
    badge: 'Ideas con gancho',
  },
  audio: {
    name: 'Voz y audio',
    description: 'Transcripción, reconocimiento de audio y significado entre idiomas',
    badge: 'IA de voz',
  },
};
