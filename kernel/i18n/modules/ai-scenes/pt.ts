/*
 * Presents twelve AI task categories in Brazilian Portuguese. An English id selects the category,
 * and its entry holds a name, a description and a badge ready for display. The imports serve the
 * compiler alone, so this object can be loaded by itself when Portuguese is the language needed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * A category has to be complete, with all three strings, to fit the pattern of the others.
 * Vocabulary is shared between entries: AI is "IA" in 'IA visual' and 'IA de voz', and "nativo" or
 * "nativa" agrees in gender with its noun, giving 'Áudio nativo' but 'Renderização nativa'. So a
 * badge cannot be reused under another noun without checking its ending.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Chat geral',
    description: 'Conversa natural em vários idiomas e respostas para tudo',
    badge: 'Versátil',
  },
  reasoning: {
    name: 'Raciocínio',
    description: 'Lógica complexa, matemática e análise passo a passo',
    badge: 'Passo a passo',
  },
  code: {
    name: 'Programação',
    description: 'Aplicativos, algoritmos, testes unitários e depuração',
    badge: 'Full-stack',
  },
  script: {
    name: 'Storyboard',
    description: 'Storyboards, roteiros, movimentos de câmera e som para vídeos curtos',
    badge: 'Nível cinema',
  },
  article: {
    name: 'Artigo aprofundado',
    description: 'Matérias de tecnologia, relatórios do setor, releases e ensaios',
    badge: 'Visão profunda',
  },
  novel: {
    name: 'Ficção',
    description: 'Romances longos, histórias envolventes, personagens e mundos',
    badge: 'Mundos próprios',
  },
  music: {
    name: 'Música',
    description: 'Canções de vários estilos, instrumentais e MP3 de alta fidelidade',
    badge: 'Áudio nativo',
  },
  'video-gen': {
    name: 'Criar vídeo',
    description: 'De texto a vídeo, com movimentos de câmera e MP4 em alta resolução',
    badge: 'Renderização nativa',
  },
  'video-analysis': {
    name: 'Analisar vídeo',
    description: 'Quadros-chave, acompanhamento de eventos e compreensão de vídeos',
    badge: 'Quadro a quadro',
  },
  vision: {
    name: 'Visão',
    description: 'Reconhecimento de imagens, revisão de telas e leitura de gráficos',
    badge: 'IA visual',
  },
  creative: {
    name: 'Marketing criativo',
    description: 'Textos de marketing, estratégias de marca e chuva de ideias',
    badge: 'Ideias que pegam',
  },
  audio: {
    name: 'Voz e áudio',
    description: 'Transcrição, reconhecimento de áudio e sentido entre idiomas',
    badge: 'IA de voz',
  },
};
