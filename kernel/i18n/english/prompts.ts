/*
 * Holds two kinds of English text: descriptions of chat scenes for people to read, and
 * instructions that have a message rewritten before it is sent. Each scene is found by its key and
 * has a name, a description and a short badge. The refine texts are read by a language model
 * instead, so a change of wording there changes the result and not just the look.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Keys such as 'video-gen' need quotes because of the hyphen; they are lookup keys, so renaming
 * one breaks whatever reads it. In refine, each lead sentence ends with a space, without which it
 * would run into “Rewrite”. The lead also supplies “The message”, to which “it” in the instruction
 * refers, so the instruction makes little sense alone. With {kind} set to comic the start reads:
 * The message asks for a creation of the kind “comic”. Rewrite it as one clear… The limit of 8000
 * characters is a request to the model, which may still answer with more.
 */
export const PROMPTS_TEXTS = defineTexts('prompts', {
  scenes: {
    chat: {
      name: 'Universal Chat',
      description: 'Natural, fluent multilingual daily dialogue and all-round Q&A',
      badge: 'All-Round',
    },
    reasoning: {
      name: 'Deep Reasoning',
      description: 'Complex logical deduction, math calculus, and chain-of-thought analysis',
      badge: 'CoT Reasoning',
    },
    code: {
      name: 'Code Engineering',
      description: 'Full-stack development, algorithmic logic, unit tests, and runtime debugging',
      badge: 'Full-Stack',
    },
    script: {
      name: 'Storyboard Script',
      description: 'Short video storyboards, screenplay scripts, camera movements, and audio cues',
      badge: 'Cinema Grade',
    },
    article: {
      name: 'In-Depth Article',
      description: 'Tech features, industry research reports, press releases, and in-depth essays',
      badge: 'Deep Insight',
    },
    novel: {
      name: 'Literary Fiction',
      description:
        'Long-form web novels, immersive storytelling, character development, and world-building',
      badge: 'World Building',
    },
    music: {
      name: 'Music Composer',
      description: 'Multigenre songwriting, instrumental tracks, and high-fidelity MP3 synthesis',
      badge: 'Native Audio',
    },
    'video-gen': {
      name: 'Video Synthesis',
      description: 'AI text-to-video, camera pan animation, and high-res MP4 synthesis',
      badge: 'Native Render',
    },
    'video-analysis': {
      name: 'Video Analysis',
      description:
        'Temporal keyframe extraction, scene event tracking, and multimodal video understanding',
      badge: 'Multi-Frame',
    },
    vision: {
      name: 'Vision Perception',
      description: 'Vision recognition, UI screen review, and technical diagram analytics',
      badge: 'Vision AI',
    },
    creative: {
      name: 'Creative Marketing',
      description: 'Marketing copy hooks, brand launch strategies, and creative brainstorming',
      badge: 'Creative Hook',
    },
    audio: {
      name: 'Voice Audio',
      description: 'Speech transcription, audio recognition, and cross-lingual voice semantics',
      badge: 'Voice AI',
    },
  },
  refine: {
    /** Each of the first four stands right before the instruction. */
    createWithKind: 'The message asks for a creation of the kind “{kind}”. ',
    createDefault: 'The message asks for something to be created. ',
    noteChat: 'The message belongs to a chat about one of the user’s notes. ',
    assistantChat: 'The message is for an assistant. ',
    instruction:
      'Rewrite it as one clear and complete request in the same language. Keep every wish, fact, name, number and link, add nothing of your own, and do not carry it out. Use fewer than 8000 characters. Reply with the rewritten request alone, without quotation marks or comments.',
  },
});
