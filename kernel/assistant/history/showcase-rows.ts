/*
 * Builds the example rows that stand in for an empty guest history. Most of them go through one
 * helper that makes a question, its reply and the row's texts; two then replace the title and
 * snippet with written ones, and the notice is put together by hand because it has no question.
 * The full list is made first and narrowed to the requested threads at the end, so its order here
 * is the order of the result.
 */
import type {
  AssistantLine,
  AssistantLineTone,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';
import type { AssistantHistoryRow } from './history-records';
import { snippetFromText } from './snippet';

const FIRST_TURN_ID = 'c-mte38pmf-1';

/** What a guest's history shows that holds nothing yet. In place of a time each line says that it is an example. */
export function showcaseHistoryRows(
  { assistant }: Pick<TextsOf<typeof ASSISTANT_TEXTS>, 'assistant'>,
  threads: readonly AssistantThreadId[],
  anchorLineId = '',
  locale: string = activeLocale(),
): AssistantHistoryRow[] {
  // Two sources of text meet here: `assistant` comes from the caller, while these are looked up by
  // `locale`. Both have to be in the same language, or the examples will be mixed.
  const texts = textsIn(locale, ASSISTANT_TEXTS).preview;
  const stamp = texts.example;
  const turn = (thread: AssistantThreadId, given: ShowcaseTurn) => turnOf(thread, given, stamp);
  const rows: AssistantHistoryRow[] = [
    turn('chat', {
      id: anchorLineId.trim() || FIRST_TURN_ID,
      asked: assistant.userPrompt,
      answered: assistant.principlesTitle,
      kind: 'principles',
    }),
    {
      ...turn('chat', {
        id: 'c-app-flow-turn-2',
        asked: texts.pomodoroPrompt,
        answered: texts.pomodoroReply,
      }),
      title: texts.pomodoroTitle,
      snippet: texts.pomodoroSnippet,
    },
    {
      ...turn('chat', {
        id: 'c-cyber-jazz-turn-3',
        asked: texts.cyberJazzPrompt,
        answered: texts.cyberJazzReply,
        tone: 'accent',
      }),
      title: texts.cyberJazzTitle,
      snippet: texts.cyberJazzSnippet,
    },
    turn('improve', {
      id: 'c-improve-turn-1',
      asked: assistant.improveUser,
      answered: assistant.improveReply,
    }),
    turn('swarm', {
      id: 'c-swarm-turn-1',
      asked: assistant.swarmUser,
      answered: assistant.swarmReply,
      kind: 'principles',
      tone: 'accent',
    }),
    {
      thread: 'notifs',
      line: {
        id: 'notif-1',
        role: 'assistant',
        kind: 'notice',
        text: assistant.notifOneTitle,
        stamp,
        tone: 'accent',
      },
      title: assistant.notifOneTitle,
      snippet: assistant.notifOneBody,
      stamp,
      isExample: true,
    },
  ];
  // The order of `threads` plays no part: asking for notices and chat still gives the three chat
  // rows first.
  return rows.filter(({ thread }) => threads.includes(thread));
}

/**
 * `kind` and `tone` apply to the answer alone; the question is plain text in any case.
 */
interface ShowcaseTurn {
  id: string;
  asked: string;
  answered: string;
  kind?: AssistantLine['kind'];
  tone?: AssistantLineTone;
}

function turnOf(
  thread: AssistantThreadId,
  { id, asked, answered, kind = 'text', tone = 'mint' }: ShowcaseTurn,
  stamp: string,
): AssistantHistoryRow {
  // The reply's id is built from that of the question, so "c-x" gets "c-x-reply", and distinct
  // questions keep distinct replies.
  return {
    thread,
    line: { id, role: 'user', kind: 'text', text: asked, stamp },
    reply: { id: `${id}-reply`, role: 'assistant', kind, text: answered, stamp, tone },
    title: snippetFromText(asked),
    snippet: snippetFromText(answered),
    stamp,
    isExample: true,
  };
}
