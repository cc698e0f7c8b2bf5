/*
 * English job names, registered through defineTexts; the other language tables take their type
 * from this constant.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The two groups have different keys: kinds has writing and assistant, while titles has text
 * instead.
 */
export const JOB_LABELS_TEXTS = defineTexts('jobLabels', {
  kinds: {
    app: 'App',
    visual: 'Visual Design',
    music: 'Music Studio',
    video: 'Video Motion',
    manga: 'Manga Design',
    writing: 'Writing',
    podcast: 'Podcast',
    assistant: 'Assistant',
    analysis: 'Analysis',
    notes: 'Notes',
    creation: 'Creation',
  },
  titles: {
    visual: 'New picture',
    music: 'New song',
    video: 'New video',
    manga: 'New comic',
    podcast: 'New podcast',
    text: 'New text',
    app: 'New app',
    analysis: 'New analysis',
    notes: 'New note',
    creation: 'New work',
  },
});
