/*
 * Checks how the lines of a chat session are merged into the lines that a thread already shows.
 * Session lines are matched to held ones by id: a known id is updated in place, a new one goes to
 * the end, and a held line that the session does not know passes through. Several tests hand an
 * earlier result back in as the held lines, so their steps depend on their order.
 */
import type { ChatLine } from '@/kernel/assistant/kit/core/chat-lines';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { projectChatLines } from './project-lines';
import { nextInflightThread, nextUnanswered, turnPhase } from './turn-state';

/**
 * Without a status this line never counts as an empty reply, and no ending is derived from it.
 */
const asked: ChatLine = { id: 'c-a-1', role: 'user', text: 'Hi' };
const reply = (text: string, status: ChatLine['status'] = 'pending'): ChatLine => ({
  id: 'c-a-2',
  role: 'assistant',
  text,
  status,
});
const other: AssistantLine = {
  id: 'a-5',
  role: 'assistant',
  kind: 'text',
  text: 'Done',
  stamp: '',
};

test('a turn as it is shown from the question to the end of its reply', () => {
  const waiting = projectChatLines([asked, reply('')], [other], 'Now');
  // The pending reply has no words yet, so it gets no line; the question lands after the line
  // already held.
  expect(waiting.map(({ id }) => id)).toEqual(['a-5', 'c-a-1']);
  const growing = projectChatLines([asked, reply('Hel')], waiting, 'Now');
  // The time comes out of the id: the middle part of "c-a-2" is "a", which is 10 in base 36.
  expect(growing[2]).toEqual({
    id: 'c-a-2',
    role: 'assistant',
    kind: 'text',
    text: 'Hel',
    stamp: 'Now',
    tone: 'mint',
    at: 10,
  });
  // Compared by identity, since an unchanged line must stay the same object.
  expect(growing.slice(0, 2).every((line, at) => line === waiting[at])).toBe(true);
  // The text is the same as before, so the new ending alone has to cause a new line.
  const cut = projectChatLines([asked, reply('Hel', 'error')], growing, 'Now');
  expect(cut[2]).toMatchObject({ text: 'Hel', ending: 'cut' });
  // Asked for again, it is gone until it has new words.
  expect(projectChatLines([reply('')], cut, 'Now')).toHaveLength(2);
  // The held line ended as cut; its ending must be dropped, not carried over into the whole reply.
  const whole = projectChatLines([reply('Hello', 'ok')], cut, 'Now');
  expect(whole[2]).not.toHaveProperty('ending');
  const offline = projectChatLines([{ ...reply('Hello', 'ok'), offline: true }], growing, 'Now');
  expect(offline[2]?.ending).toBe('offline');
});

test('blocks that a growing reply happened to hold do not hide what follows', () => {
  const early = projectChatLines([reply('["a"]')], [], 'Now');
  expect(early[0]?.blocks).toEqual(['a']);
  // The held line still has blocks from the shorter text; they are removed before the new text is
  // read.
  expect(projectChatLines([reply('["a"] and more')], early, 'Now')[0]?.blocks).toBeUndefined();
});

test('the model stands in the stamp only where it is wanted', () => {
  const answered = [{ ...reply('Hello', 'ok'), model: 'm-1' }];
  const stamps = [undefined, '', 'Fast'].map(
    (model) => projectChatLines(answered, [], 'Now', { model })[0]?.stamp,
  );
  // Undefined leaves the model out, an empty name falls back to the one that answered, and a given
  // name wins over it.
  expect(stamps).toEqual(['Now', 'Now · m-1', 'Now · Fast']);
  expect(projectChatLines([reply('H')], [], 'Now', { model: 'Fast' })[0]?.stamp).toBe('Now · Fast');
});

test('the phase of a turn', () => {
  expect(turnPhase('chat', 'swarm', [other])).toBe('idle');
  expect(turnPhase('chat', 'chat', [])).toBe('waiting');
  expect(turnPhase('chat', 'chat', [{ ...other, text: ' ' }])).toBe('waiting');
  expect(turnPhase('chat', 'chat', [other])).toBe('streaming');
});

test('what is known of one thread outlives a report of another', () => {
  const prev = { thread: 'chat' as const, lines: [] };
  const report = { prev, lines: [other], stopped: false, stoppedNote: 'Stopped' };
  const failed = { lines: [asked, reply('', 'error')], inflight: false, lastError: ' Busy ' };
  const running = { lines: [asked, reply('')], inflight: true };
  expect(nextUnanswered({ ...report, thread: 'improve', state: running })).toBe(prev);
  expect(nextUnanswered({ ...report, thread: 'chat', state: running })).toBeNull();
  expect(nextUnanswered({ ...report, thread: 'chat', state: failed })?.error).toBe('Busy');
  expect(nextUnanswered({ ...report, thread: 'chat', state: failed, stopped: true })?.error).toBe(
    'Stopped',
  );
  expect(nextInflightThread('chat', 'improve', failed, null)).toBe('chat');
  expect(nextInflightThread('chat', 'chat', running, 'chat')).toBeNull();
});
