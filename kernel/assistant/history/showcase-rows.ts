import type {
  AssistantLine,
  AssistantLineTone,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { ASSISTANT_PREVIEW_TEXTS } from '@/kernel/i18n/modules/assistant-preview/en';
import { textsIn } from '@/kernel/i18n/texts';
import type { AssistantHistoryRow } from './history-records';
import { snippetFromText } from './snippet';

const FIRST_TURN_ID = 'c-mte38pmf-1';

/** What a history shows that holds nothing yet. */
export function showcaseHistoryRows(
  { assistant }: CopyTree,
  threads: readonly AssistantThreadId[],
  anchorLineId = '',
  locale: string = activeLocale(),
): AssistantHistoryRow[] {
  const texts = textsIn(locale, ASSISTANT_PREVIEW_TEXTS);
  const { stampUser, stampReply, improveStamp, swarmStamp, notifStamp } = assistant;
  const rows: AssistantHistoryRow[] = [
    turn('chat', {
      id: anchorLineId.trim() || FIRST_TURN_ID,
      asked: [assistant.userPrompt, stampUser],
      answered: [assistant.principlesTitle, stampReply],
      kind: 'principles',
    }),
    {
      ...turn('chat', {
        id: 'c-app-flow-turn-2',
        asked: [texts.pomodoroPrompt, '16:20'],
        answered: [texts.pomodoroReply, '16:21'],
      }),
      title: texts.pomodoroTitle,
      snippet: texts.pomodoroSnippet,
    },
    {
      ...turn('chat', {
        id: 'c-cyber-jazz-turn-3',
        asked: [texts.cyberJazzPrompt, '14:05'],
        answered: [texts.cyberJazzReply, '14:06'],
        tone: 'accent',
      }),
      title: texts.cyberJazzTitle,
      snippet: texts.cyberJazzSnippet,
    },
    {
      ...turn('improve', {
        id: 'c-improve-turn-1',
        asked: [assistant.improveUser, stampUser],
        answered: [assistant.improveReply, improveStamp],
      }),
      stamp: improveStamp,
    },
    {
      ...turn('swarm', {
        id: 'c-swarm-turn-1',
        asked: [assistant.swarmUser, stampUser],
        answered: [assistant.swarmReply, swarmStamp],
        kind: 'principles',
        tone: 'accent',
      }),
      stamp: swarmStamp,
    },
    {
      thread: 'notifs',
      line: {
        id: 'c-notif-turn-1',
        role: 'assistant',
        kind: 'notice',
        text: assistant.notifOneTitle,
        stamp: notifStamp,
        tone: 'accent',
      },
      title: assistant.notifOneTitle,
      snippet: assistant.notifOneBody,
      stamp: notifStamp,
    },
  ];
  return rows.filter(({ thread }) => threads.includes(thread));
}

interface ShowcaseTurn {
  id: string;
  /** The text and its stamp. */
  asked: [string, string];
  answered: [string, string];
  kind?: AssistantLine['kind'];
  tone?: AssistantLineTone;
}

function turn(
  thread: AssistantThreadId,
  { id, asked, answered, kind = 'text', tone = 'mint' }: ShowcaseTurn,
): AssistantHistoryRow {
  const [question, stamp] = asked;
  const [answer, answerStamp] = answered;
  return {
    thread,
    line: { id, role: 'user', kind: 'text', text: question, stamp },
    reply: { id: `${id}-reply`, role: 'assistant', kind, text: answer, stamp: answerStamp, tone },
    title: snippetFromText(question),
    snippet: snippetFromText(answer),
    stamp,
  };
}
