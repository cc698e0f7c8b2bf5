/*
 * Defines the English note texts and, through the type of the resulting constant, the shape that
 * the translations are checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Adding, renaming or removing a key here changes the type the other languages are annotated with,
 * so they have to be updated along with it. Slot names count as part of that contract: {q},
 * {count}, {name} and {most} appear unchanged in the translations. With count 4, listMore reads
 * "Show 4 more".
 */
export const TODAY_NOTES_TEXTS = defineTexts('todayNotes', {
  search: {
    placeholder: 'Search your notes',
    emptyTitle: 'No note matches that word',
    emptyBody: 'Nothing here matches “{q}”. Try another wording, or clear it to see them all.',
    emptyAction: 'Clear search',
    emptySearchAll: 'Search everywhere for “{q}”',
    recentTitle: 'Recent searches',
    recentClear: 'Clear',
  },
  listMore: 'Show {count} more',
  listFold: 'Collapse',
  removeTag: 'Remove tag',
  highlights: '{name} · Highlights',
  keyNote: 'AI Key Note',
  aiSuggestions: 'AI Suggestions',
  noteChatAiTitle: 'Note Chat · AI Suggestions',
  categories: {
    ideas: 'Idea',
    analysis: 'Analysis',
    coding: 'Code',
    writing: 'Writing',
    tasks: 'Task',
    reads: 'Reading',
  },
  chatHint: 'Ask for ideas, a summary or the next step.',
  tooLong: {
    note: 'Couldn’t save: a note can have up to {most} characters',
    task: 'Couldn’t save: a to-do can have up to {most} characters',
    title: 'Couldn’t save: a title can have up to {most} characters',
  },
});
