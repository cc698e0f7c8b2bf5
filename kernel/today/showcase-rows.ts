/*
 * Builds fixed rows for five lists of Today: notes, brief, creations, rhythms and agents. Each
 * builder takes the texts from its caller and returns a new array, so titles and bodies follow the
 * language in use while ids, times, kinds and percentages stay the same. Nothing is stored or
 * loaded here. The ids of the notes are also kept in a list of their own, which lets other code
 * tell a sample note by its id alone.
 */
import type { DayflowBriefItem } from '@/kernel/bff/dayflow/brief';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import type { TodayAgentRow } from './agents/agent-row';
import type { TodayNote } from './notebook/notes/note-record';

// Samples for guests, shown where there is nothing real. The samples of to-dos are in `sample-tasks.ts`.

type Texts = Pick<TextsOf<typeof TODAY_TEXTS>, 'today'>;

/**
 * A brief item with a time, which the plain item type is extended for here.
 */
interface RhythmRow extends DayflowBriefItem {
  createdAt: string;
}

/**
 * Must name the same ids as `sampleNotes`. A note added there but not here would not be recognised
 * as a sample.
 */
const SAMPLE_NOTES = ['n1', 'n2', 'n3', 'n4'];

/**
 * Compares the id alone, so it works without texts and whatever the note says: 'n3' gives true,
 * 'n5' gives false.
 */
export function isSampleNote(id: string): boolean {
  return SAMPLE_NOTES.includes(id);
}

/**
 * The rows stand newest first, from 10:15 on the 6th back to 19:20 on the 5th, in UTC. Nothing
 * sorts them here, so a new one has to be put in its place by hand.
 */
export function sampleNotes({ today }: Texts): readonly TodayNote[] {
  return [
    {
      id: 'n1',
      title: today.noteOneTitle,
      body: today.noteOneBody,
      kind: 'ideas',
      createdAt: '2026-09-06T10:15:00.000Z',
    },
    {
      id: 'n2',
      title: today.noteTwoTitle,
      body: today.noteTwoBody,
      kind: 'tasks',
      createdAt: '2026-09-06T09:30:00.000Z',
    },
    {
      id: 'n3',
      title: today.noteThreeTitle,
      body: today.noteThreeBody,
      kind: 'reads',
      createdAt: '2026-09-05T21:40:00.000Z',
    },
    {
      id: 'n4',
      title: today.filterVoice,
      body: today.timelineBody,
      kind: 'voice',
      createdAt: '2026-09-05T19:20:00.000Z',
    },
  ];
}

/**
 * Borrows words from other lists: 'b3' reads like the first sample note and 'b4' like the first
 * creation. The ids differ, so a row here cannot be looked up there by its id.
 */
export function todayBrief({ today }: Texts): readonly DayflowBriefItem[] {
  return [
    { id: 'b1', title: today.briefTitle, body: today.briefBody, tag: today.brief },
    { id: 'b2', title: today.greetTitle, body: today.greetBody, tag: today.hubBadge },
    { id: 'b3', title: today.noteOneTitle, body: today.noteOneBody, tag: today.tabNotes },
    {
      id: 'b4',
      title: today.creationOneTitle,
      body: today.creationOneBody,
      tag: today.tabCreations,
    },
    { id: 'b5', title: today.todoOneTitle, body: today.todoOneBody, tag: today.tabTasks },
  ];
}

/** For days without works. @public */
export function todayCreations({ today }: Texts): readonly DayflowBriefItem[] {
  return [
    {
      id: 'c1',
      title: today.creationOneTitle,
      body: today.creationOneBody,
      tag: today.tabCreations,
    },
    {
      id: 'c2',
      title: today.creationTwoTitle,
      body: today.creationTwoBody,
      tag: today.creationsPublish,
    },
    { id: 'c3', title: today.creationsTitle, body: today.creationsMeta, tag: today.studioOpen },
  ];
}

/**
 * The tag carries the state in words: the first rhythm reads as enabled, the second as paused.
 * There is no separate flag for it.
 */
export function todayRhythms({ today }: Texts): readonly RhythmRow[] {
  return [
    {
      id: 'r1',
      title: today.rhythmOneTitle,
      body: today.rhythmOneBody,
      tag: today.enabled,
      createdAt: '2026-09-06T09:00:00.000Z',
    },
    {
      id: 'r2',
      title: today.rhythmTwoTitle,
      body: today.rhythmTwoBody,
      tag: today.paused,
      createdAt: '2026-09-06T11:30:00.000Z',
    },
  ];
}

/**
 * The second agent reuses the greeting texts, so a change to those words shows here too.
 */
export function todayAgents({ today }: Texts): readonly TodayAgentRow[] {
  const { agentSearchTitle, agentSearchBody, greetTitle, greetBody, healthTitle, healthFocus } =
    today;
  return [
    { id: 'ag1', title: agentSearchTitle, body: agentSearchBody, percent: 42 },
    { id: 'ag2', title: greetTitle, body: greetBody, percent: 68 },
    { id: 'ag3', title: healthTitle, body: healthFocus, percent: 54 },
  ];
}
