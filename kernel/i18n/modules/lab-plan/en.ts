/*
 * Defines the English plan steps for each type of work and passes them to defineTexts under the
 * name labPlan. The locale files of this module take their type from this table through typeof, so
 * its shape is what they are written against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Renaming or adding a key here changes the type the locale tables are declared with. Analysis,
 * writing and coding have two steps, the other groups three. The curly apostrophe in app’s doesn't
 * end the single-quoted string.
 */
export const LAB_PLAN_TEXTS = defineTexts('labPlan', {
  music: {
    s1: 'Note the style and structure',
    s2: 'Create the music',
    s3: 'Bring the plan back to the assistant',
  },
  visual: {
    s1: 'Note the subject, style and frame',
    s2: 'Create the picture',
    s3: 'Bring the plan back to the assistant',
  },
  video: {
    s1: 'Note the length, shots and narration',
    s2: 'Create the video',
    s3: 'Bring the plan back to the assistant',
  },
  app: {
    s1: 'Note the app’s goal and three features',
    s2: 'Open an app from the App Center',
    s3: 'Decide whether to keep building this app',
  },
  research: {
    s1: 'Note the questions and what to verify',
    s2: 'Research them in the assistant chat',
    s3: 'Check that the findings are enough',
  },
  analysis: {
    s1: 'Note the frame of the analysis',
    s2: 'Do the analysis in the assistant chat',
  },
  writing: {
    s1: 'Note the form and audience',
    s2: 'Write the draft in the assistant chat',
  },
  coding: {
    s1: 'Note the technical requirements',
    s2: 'Write the plan or code in the assistant chat',
  },
  general: {
    s1: 'Note the goal and its limits',
    s2: 'Work out the way there in the assistant chat',
    s3: 'Confirm before anything paid or in another app',
  },
});
