/*
 * Defines the English capsule texts and, through typeof, the shape that the translated tables are
 * typed against. A request is put together from three choices: a seed gives the scene and the
 * brief, a mood gives the line, and a shape gives the noun. Renaming or adding a key here
 * therefore changes the type seen by the translations as well. Unlike them, this module needs a
 * runtime import, because it calls defineTexts.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The slot names in prompt equal the field names scene, brief, line and noun, so renaming one side
 * means renaming the other. Study, tender and visual give: 'Make an artwork for an hour of
 * studying: a tender voice, detail over verdict, short sentences allowed. It helps me keep going
 * and never asks for attention.' Nouns carry their own lowercase article because the template has
 * none. Apostrophes are the curly ’, which does not end a single-quoted string.
 */
export const CAPSULES_TEXTS = defineTexts('capsules', {
  title: 'Scene capsules',
  sub: 'Pick a scene, two taps to a plan',
  flowSub: 'Two taps to set the tone, then launch',
  stepMood: 'Mood',
  stepShape: 'Shape',
  stepReady: 'Launch',
  moodTitle: 'What mood',
  shapeTitle: 'What shape',
  readyTitle: 'Your plan is ready',
  launch: 'Launch it',
  back: 'Back',
  restart: 'Retune',
  prompt: 'Make {noun} for {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Study hour',
      hint: 'Focus that doesn’t nag',
      scene: 'an hour of studying',
      brief: 'It helps me keep going and never asks for attention.',
    },
    commute: {
      label: 'On the way',
      hint: 'Ten stops, one idea',
      scene: 'a ride to work',
      brief: 'It fits into ten minutes and one hand.',
    },
    gift: {
      label: 'A small gift',
      hint: 'For somebody you like',
      scene: 'a friend’s birthday',
      brief: 'It says one true thing about the two of us.',
    },
    kickoff: {
      label: 'Kickoff',
      hint: 'A team sets out',
      scene: 'the first day of a new project',
      brief: 'Afterwards everybody knows why it is worth it.',
    },
    postcard: {
      label: 'Postcard',
      hint: 'From where you are',
      scene: 'a friend far away',
      brief: 'It holds one place, one smell and one surprise.',
    },
    deepdive: {
      label: 'Deep dive',
      hint: 'One question, all the way down',
      scene: 'a question that won’t let me go',
      brief: 'It begins simply and ends somewhere unexpected.',
    },
  },
  moods: {
    tender: {
      label: 'Tender',
      hint: 'Detail over verdict',
      line: 'a tender voice, detail over verdict, short sentences allowed',
    },
    cool: {
      label: 'Cool structure',
      hint: 'Drop the adjectives',
      line: 'restrained and structured, with the spare adjectives dropped',
    },
    bright: {
      label: 'Bright',
      hint: 'A little absurd is fine',
      line: 'bright and quick, and a little absurdity is welcome',
    },
  },
  shapes: {
    visual: {
      label: 'An artwork',
      hint: 'The visual expression',
      noun: 'an artwork',
    },
    music: {
      label: 'A score',
      hint: 'The version you hear',
      noun: 'a score',
    },
    manga: {
      label: 'A storyboard',
      hint: 'The version you see',
      noun: 'a storyboard',
    },
    video: {
      label: 'A short film',
      hint: 'The version that moves',
      noun: 'a short film',
    },
    notes: {
      label: 'A written piece',
      hint: 'The version you finish',
      noun: 'a written piece',
    },
    coding: {
      label: 'A prototype',
      hint: 'The version you can open',
      noun: 'a prototype',
    },
    assistant: {
      label: 'A brief',
      hint: 'The version you reuse',
      noun: 'a brief',
    },
  },
});
