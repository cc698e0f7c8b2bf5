/*
 * Draws what people say as quote cards, in steps of five, and can narrow them to those the user
 * likes. Likes come from the shared taps and kept cards from the satchel; modelOf joins both with
 * the voice and the texts into what a card needs. The choice between all and liked belongs to the
 * caller: it comes in as only and goes back through onMove.
 */
import { useSessionIdentityKey } from '@/kernel/hooks';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import type { WonderCardModel } from '@/kernel/wonder/cards/card-model';
import { WonderCard } from '@/kernel/wonder/cards/wonder-card';
import { MineRail } from '@/kernel/wonder/lists/mine-rail';
import { moreLink } from '@/kernel/wonder/lists/more-link';
import {
  formatCommentStudioPrompt,
  formatCommentStudioTopic,
} from '@/kernel/wonder/play/templates';
import type { WonderVoice } from '@/kernel/wonder/showcase-people';
import { wonderMark } from '@/kernel/wonder/sparks/look/skin';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { useWonderSatchel } from '@/kernel/wonder/sparks/use-satchel';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import { useWonderTaps, WONDER_LIKES } from '@/kernel/wonder/taps/use-taps';
import { voiceSpark } from './comment-rows';

interface VoicesProps {
  rows: readonly WonderVoice[];
  /** The user wants to see only those that they like. */
  only: boolean;
  onMove: (only: boolean) => void;
}

const STEP = 5;

/** What people say, to like, to keep and to go on from. */
export function Voices({ rows, only, onMove }: VoicesProps) {
  const texts = useTexts(WONDER_PLAY_TEXTS);
  const words = useTexts(WONDER_TEXTS);
  const { brief } = useTexts(SPARKS_TEXTS).pools;
  const { likeNoted } = useTexts().surface;
  const skin = useWonderSkin();
  const account = useSessionIdentityKey();
  const satchel = useWonderSatchel();
  const { ids, tap } = useWonderTaps(WONDER_LIKES);

  // A like is a key in ids, whatever its value. Object.hasOwn keeps inherited names such as
  // "constructor" from counting as liked. The order of rows is kept, and likes for things outside
  // rows are left out of the count.
  const liked = rows.filter(({ id }) => Object.hasOwn(ids, id));
  // If the user likes none, all are shown. The choice itself is kept for later.
  const onlyMine = only && liked.length > 0;
  // The key names the account and the list really in use. If only is true but nothing is liked, it
  // ends in false, as the full list is showing; the first like turns it to true.
  const shown = useShownRows(onlyMine ? liked : rows, STEP, `${account}|${onlyMine}`);

  // The second argument is the state to reach, not the present one. Taking a like back also passes
  // the label for an undo, while giving one passes just the confirmation.
  function like(id: string, on: boolean) {
    tap(id, on, on ? { done: likeNoted } : { done: words.likeUndone, undo: words.undo });
  }

  function modelOf(voice: WonderVoice, at: number): WonderCardModel {
    const { id, author, time, body, likes } = voice;
    // Built for every card, since the satchel is asked by the spark's id. Likes go by the voice's
    // own id, so the two must not be swapped.
    const spark = voiceSpark(voice, texts, brief);
    const isLiked = Object.hasOwn(ids, id);
    // A voice without a number of likes gets an empty count label. The check is for undefined, so
    // a count of 0 is still written out.
    return {
      kind: 'quote',
      id,
      author,
      time,
      body,
      mark: wonderMark(skin, at),
      countLabel:
        likes === undefined ? '' : interpolate(texts.voices.likes, { count: groupCount(likes) }),
      liked: isLiked,
      likeLabel: isLiked ? words.resonateDrop : words.resonateMark,
      mineLabel: words.resonateMine,
      onLike: like,
      saved: satchel.isKept(spark.id),
      onSave: () => satchel.toggle(spark),
      // The studio gets a prompt and a topic of its own, made from the author and body, and not
      // the prompt that the kept spark carries.
      onCreate: () =>
        openCreateStudio(
          'notes',
          formatCommentStudioPrompt(texts, author, body),
          formatCommentStudioTopic(texts, author),
        ),
    };
  }

  // The reveal token holds the number of rows on show, so it changes when more are opened or
  // folded. The rail counts all liked voices, even those not yet opened.
  return (
    <WonderBlock
      title={texts.voices.title}
      subtitle={texts.voices.sub}
      revealToken={`buzz-${shown.rows.length}`}
      {...moreLink(shown, { more: words.listMoreVoices, fold: words.listFold })}
    >
      <MineRail
        label={texts.voices.title}
        all={words.buzzAll}
        mine={words.buzzLiked}
        count={liked.length}
        onlyMine={onlyMine}
        onMove={onMove}
      />
      {shown.rows.map((voice, at) => (
        <WonderCard key={voice.id} model={modelOf(voice, at)} />
      ))}
    </WonderBlock>
  );
}
