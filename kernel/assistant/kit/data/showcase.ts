/*
 * Builds the fixed lines, notices and principles out of the texts passed in, while their ids,
 * tones and order are set here. The ids tie the parts together: a notice has the same id as its
 * line in the thread, its body is found by that id, and the list of ids lets chat code such as
 * `toChatLines` tell these lines from what was really said.
 */
import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

// The few lines that stand at the top of each thread before anybody has written. They are only shown: no model is sent
// them, and no history lists them.

export interface ShowcaseNotice {
  id: string;
  title: string;
  body: string;
}

/** The kit's texts hold it, and the app's. */
export interface NoticeCopy {
  /**
   * Only the three bodies are asked for, so texts without the rest of the kit's tree will do.
   */
  assistant: Pick<
    AssistantCopyTree['assistant'],
    'notifOneBody' | 'notifTwoBody' | 'notifThreeBody'
  >;
}

export interface AssistantPrinciple {
  id: string;
  num: string;
  title: string;
  body: string;
}

/**
 * An id that `showcaseThread` gives out must be listed here too. Otherwise `toChatLines` would
 * take a line of kind "text", such as "improve-reply", for part of the talk, and it would go to
 * the model.
 */
const CURATED_IDS = [
  'chat-welcome',
  'chat-user',
  'chat-reply',
  'improve-welcome',
  'improve-user',
  'improve-reply',
  'notif-1',
  'notif-2',
  'notif-3',
  'swarm-welcome',
  'swarm-user',
  'swarm-reply',
];

export function showcaseThread(
  { assistant }: AssistantCopyTree,
  thread: AssistantThreadId,
): AssistantLine[] {
  switch (thread) {
    case 'improve':
      return [
        said('improve-welcome', 'text', assistant.improveWelcome, assistant.improveStamp, 'accent'),
        asked('improve-user', assistant.improveUser, assistant.stampUser),
        said('improve-reply', 'text', assistant.improveReply, assistant.improveStamp, 'mint'),
      ];
    case 'notifs':
      // These lines carry the titles alone; `noticeBody` finds the rest by the line's id.
      return [
        said('notif-1', 'notice', assistant.notifOneTitle, assistant.notifStamp, 'accent'),
        said('notif-2', 'notice', assistant.notifTwoTitle, assistant.notifStamp, 'mint'),
        said('notif-3', 'notice', assistant.notifThreeTitle, assistant.notifStamp, 'accent'),
      ];
    case 'swarm':
      return [
        said('swarm-welcome', 'text', assistant.swarmWelcome, assistant.swarmStamp, 'mint'),
        asked('swarm-user', assistant.swarmUser, assistant.stampUser),
        said('swarm-reply', 'principles', assistant.swarmReply, assistant.swarmStamp, 'accent'),
      ];
    // Any other thread gets the single welcome, so the result is never empty.
    default:
      return [said('chat-welcome', 'welcome', assistant.welcome, assistant.stampWelcome, 'accent')];
  }
}

export function showcaseNotices(copy: AssistantCopyTree): ShowcaseNotice[] {
  const { notifOneTitle, notifTwoTitle, notifThreeTitle } = copy.assistant;
  // Each id is written twice in a row, and both must agree with a case in `noticeBody`, or the
  // notice gets another body or an empty one.
  return [
    { id: 'notif-1', title: notifOneTitle, body: noticeBody(copy, 'notif-1') },
    { id: 'notif-2', title: notifTwoTitle, body: noticeBody(copy, 'notif-2') },
    { id: 'notif-3', title: notifThreeTitle, body: noticeBody(copy, 'notif-3') },
  ];
}

/** What a notice says below its title. One that the workspace has sent says all in its title. */
export function noticeBody({ assistant }: NoticeCopy, id: string): string {
  switch (id) {
    case 'notif-1':
      return assistant.notifOneBody;
    case 'notif-2':
      return assistant.notifTwoBody;
    case 'notif-3':
      return assistant.notifThreeBody;
    default:
      return '';
  }
}

export function isCuratedAssistantLineId(id: string): boolean {
  // Whole ids are compared, so "notif-10" does not count as "notif-1".
  return CURATED_IDS.includes(id);
}

export function assistantPrinciples({ assistant }: AssistantCopyTree): AssistantPrinciple[] {
  // The numbers are written out rather than counted, so a change of order has to change them as
  // well.
  return [
    {
      id: 'speak',
      num: '01',
      title: assistant.principleOne,
      body: assistant.principleOneBody,
    },
    {
      id: 'show',
      num: '02',
      title: assistant.principleTwo,
      body: assistant.principleTwoBody,
    },
    {
      id: 'evolve',
      num: '03',
      title: assistant.principleThree,
      body: assistant.principleThreeBody,
    },
  ];
}

function said(
  id: string,
  kind: AssistantLine['kind'],
  text: string,
  stamp: string,
  tone: AssistantLine['tone'],
): AssistantLine {
  return { id, role: 'assistant', kind, text, stamp, tone };
}

/**
 * Sets no tone, unlike `said`. The kind is "text", so only its id keeps such a line out of a chat.
 */
function asked(id: string, text: string, stamp: string): AssistantLine {
  return { id, role: 'user', kind: 'text', text, stamp };
}
