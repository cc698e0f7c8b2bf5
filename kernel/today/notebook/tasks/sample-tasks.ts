/*
 * Supplies placeholder to-dos as rows without words and fills the words in from the texts it is
 * handed. The id alone links the two steps: its prefix marks a row as a sample, and the rest picks
 * the words.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import type { TodayTask } from './task-record';

interface SampleTexts {
  today: TextsOf<typeof TODAY_TEXTS>['today'];
  options: TextsOf<typeof TODAY_TEXTS>['taskOptions'];
  agents: TextsOf<typeof TODAY_TEXTS>['agents'];
}

/**
 * Stored ids begin with this too: after a change, samples already on a device would count as the
 * user's own to-dos, with blank words.
 */
const SAMPLE = 'sample-task-';
/**
 * Empty strings, not missing fields: `parseStoredTask` drops a to-do without them.
 */
const blank = { title: '', body: '', tag: '' };

/** They stand in a list that would be empty. Their words are those of the app's language whenever they are shown. */
export const SAMPLE_TASKS: readonly TodayTask[] = [
  { ...blank, id: `${SAMPLE}reading`, done: false, priority: 'high', tovraneStatus: 'planned' },
  { ...blank, id: `${SAMPLE}work`, done: false, priority: 'medium' },
  { ...blank, id: `${SAMPLE}life`, done: true },
];

export function isSampleTask(id: string): boolean {
  return id.startsWith(SAMPLE);
}

/** Any to-do as it is shown: a sample gets its words. */
export function taskInWords(task: TodayTask, texts: SampleTexts): TodayTask {
  const words = isSampleTask(task.id) ? wordsOf(task.id, texts) : null;
  // The words replace only the fields they name, so a ticked sample stays ticked.
  return words ? { ...task, ...words } : task;
}

function wordsOf(id: string, { today, options, agents }: SampleTexts): Partial<TodayTask> | null {
  const { tags, due } = options;
  // "sample-task-work" leaves "work".
  switch (id.slice(SAMPLE.length)) {
    case 'reading':
      return {
        title: today.todoOneTitle,
        body: today.todoOneBody,
        tag: tags.reading,
        dueDate: due.today,
        agentAssigned: agents.team.general.name,
        planSteps: agents.steps.reads.map((text, at) => ({ text, done: at === 0 })),
      };
    case 'work':
      return {
        title: today.todoTwoTitle,
        body: today.todoTwoBody,
        tag: tags.work,
        dueDate: due.tomorrow,
      };
    case 'life':
      return {
        title: today.todoThreeTitle,
        body: today.todoThreeBody,
        tag: tags.life,
        dueDate: due.weekend,
      };
    // A sample id with another ending keeps the words it has.
    default:
      return null;
  }
}
