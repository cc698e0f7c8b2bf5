import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { isSignedInSession, type Session } from '@/kernel/session/session-record';
import { gameSparkId } from '@/kernel/wonder/play/game-sparks';
import {
  formatCommentInsightPrompt,
  formatCommentInsightTitle,
} from '@/kernel/wonder/play/templates';
import type { WonderVoice } from '@/kernel/wonder/showcase-people';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

type PlayTexts = TextsOf<typeof WONDER_PLAY_TEXTS>;

const GUEST_AUTHOR = '@TovranePioneer';

/** What the user has just said. It stands in the list for now, and nobody else sees it. */
export function localVoice(text: string, session: Session): Omit<WonderVoice, 'time'> {
  return {
    id: `local-spark-${Date.now()}`,
    author: isSignedInSession(session) ? `@${session.userId.slice(0, 6)}` : GUEST_AUTHOR,
    body: text,
  };
}

/** What somebody says, as an idea to go on from. */
export function voiceSpark(
  { id, author, body }: WonderVoice,
  texts: PlayTexts,
  kicker: string,
): WonderSpark {
  return {
    id: gameSparkId('buzz-spark', id),
    lane: 'satchel',
    title: formatCommentInsightTitle(texts, author),
    kicker,
    body,
    prompt: formatCommentInsightPrompt(texts, body),
    icon: 'note',
    tone: 'cyan',
    category: 'notes',
    route: 'create',
  };
}
