/*
 * Defines the English spark category labels and, through their type, the shape the other languages
 * follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Both groups carry the same seven category keys, so add a new category to fill and send alike.
 */
export const SPARK_CATEGORY_TEXTS = defineTexts('sparkCategory', {
  fill: {
    coding: 'Build it',
    visual: 'Draw it',
    music: 'Compose it',
    video: 'Film it',
    manga: 'Draw it',
    notes: 'Write it',
    assistant: 'Set it up',
  },
  send: {
    coding: 'Make it an app',
    visual: 'Make it an image',
    music: 'Make it music',
    video: 'Make it a video',
    manga: 'Make it a comic',
    notes: 'Make it a text',
    assistant: 'Make it an agent',
  },
});
