/*
 * Defines the English example requests for the assistant under 'assistantPlugins'.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The nested prompts object is part of the shape that translations are typed by, so renaming a key
 * here means renaming it there.
 */
export const ASSISTANT_PLUGINS_TEXTS = defineTexts('assistantPlugins', {
  prompts: {
    music: 'Compose a calm song for this evening.',
    visual: 'Paint a quiet landscape at sunrise.',
    video: 'Make a short video of waves on a beach.',
    coding: 'Build me a small app that splits a bill.',
    writing: 'Write a short thank-you note to a friend.',
    analysis: 'Compare working from home with working in an office.',
    options: 'Give me three options for tonight.',
    card: 'Show me an idea for today as a card.',
    miniapp: 'Suggest a small app for me.',
  },
});
