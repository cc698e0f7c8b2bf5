/*
 * Builds the list of actions for the detail view of a piece from a single input object. The verbs
 * for going to the channel, saving, sharing and copying the link come first, and after them either
 * those for the user's own publication or those for somebody else's piece. Nothing here keeps
 * state: labels, the chosen mark and the disabled flags follow from the input, so the caller has
 * to build the list again when saved, busy or own changes. The verbs answer through the callbacks
 * of that input.
 */
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import type { PublishCopy } from '@/kernel/creation/publish/publish-words';
import { copyContentLink, shareContent } from '@/kernel/creation/share/share-content';
import type { ExploreDetailCopy } from '@/kernel/explore/explore-copy';
import { interpolate } from '@/kernel/i18n/translate';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openDiscoverChannel } from '@/kernel/surfaces/links/explore-links';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { putAwayContent } from './put-away';
import type { ExplorePiece } from './report-piece';
import { type SaveTarget, toggleSavedPiece } from './save-piece';

/** Something that the user can do with the piece in front. */
export interface DetailVerb {
  key: string;
  icon: AppIconName;
  label: string;
  /** Drawn as chosen. */
  on?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export interface DetailVerbsInput {
  piece: ExplorePiece;
  copy: ExploreDetailCopy;
  publishLane: PublishCopy;
  busy: boolean;
  saved: boolean;
  /** The name of the piece's channel. */
  channel: string;
  /** Its id, when there is a way there. */
  goChannel: string | null;
  /** The user's own publication of the piece. */
  own: { jobId: string; phase: ReceiptPhase } | null;
  onBusy: (busy: boolean) => void;
  onClose: () => void;
  onLeave: () => void;
  /** Called when the work was saved or removed, for screens that don't follow the saved works themselves. */
  onSaved?: (saved: boolean) => void;
  onAskReport: () => void;
  onAskBlock?: () => void;
  onAskWithdraw: () => void;
  onCheckMine: () => void;
}

export function exploreDetailVerbs(input: DetailVerbsInput): DetailVerb[] {
  return [...openVerbs(input), ...(input.own ? ownVerbs(input) : otherVerbs(input))];
}

/** Actions that are always available, even while another one is running. */
function openVerbs({
  piece,
  copy,
  saved,
  channel,
  goChannel,
  onClose,
  onSaved,
}: DetailVerbsInput): DetailVerb[] {
  const target = saveTarget(piece, saved);
  const goThere: DetailVerb[] = goChannel
    ? [
        {
          key: 'channel',
          icon: 'explore',
          label: interpolate(copy.channelGo, { channel }),
          onPress: () => closeThenOpen(onClose, () => openDiscoverChannel(goChannel)),
        },
      ]
    : [];
  return [
    ...goThere,
    {
      key: 'save',
      icon: 'star',
      label: saved ? copy.saved : copy.save,
      on: saved,
      // The callback gets the state that the toggle ended in, not the one asked for: a removal
      // that fails resolves to true, still saved. Without onSaved the result is simply dropped.
      onPress: () => void toggleSavedPiece(target, copy).then(onSaved),
    },
    {
      key: 'share',
      icon: 'share',
      label: copy.share,
      onPress: () => void shareContent({ ...piece, summary: piece.detail }, copy),
    },
    {
      key: 'link',
      icon: 'copy',
      label: copy.copyLink,
      onPress: () => void copyContentLink(piece.id, copy.linkCopied),
    },
  ];
}

function ownVerbs({ own, busy, publishLane, ...input }: DetailVerbsInput): DetailVerb[] {
  const check: DetailVerb = {
    key: 'queued',
    icon: 'clock',
    label: busy ? publishLane.checking : publishLane.actionQueued,
    disabled: busy,
    onPress: input.onCheckMine,
  };
  const withdraw: DetailVerb = {
    key: 'withdraw',
    icon: 'eyeSlash',
    label: publishLane.withdraw,
    disabled: busy,
    onPress: input.onAskWithdraw,
  };
  // Asking how far it has got makes sense only while the piece is queued. In other phases
  // withdrawing is all that is left.
  return own?.phase === 'queued' ? [check, withdraw] : [withdraw];
}

function otherVerbs(input: DetailVerbsInput): DetailVerb[] {
  const { piece, copy, busy: disabled, saved, onBusy, onLeave, onAskBlock, onAskReport } = input;
  async function hide(): Promise<void> {
    onBusy(true);
    // The view is left only when the piece was really hidden. After a failure putAwayContent has
    // already shown its toast, and the user stays on the piece with the verbs enabled again.
    if (await putAwayContent(saveTarget(piece, saved), copy)) onLeave();
    onBusy(false);
  }
  // Without onAskBlock the middle entry is undefined and the filter below drops it, which leaves
  // hide and report in that order.
  const verbs: (DetailVerb | undefined)[] = [
    { key: 'hide', icon: 'eyeSlash', label: copy.hide, disabled, onPress: () => void hide() },
    onAskBlock && {
      key: 'block',
      icon: 'ban',
      label: copy.blockCreator,
      disabled,
      onPress: onAskBlock,
    },
    { key: 'report', icon: 'bell', label: copy.report, disabled, onPress: onAskReport },
  ];
  return verbs.filter((verb) => verb !== undefined);
}

function saveTarget({ id, title, meta, hot }: ExplorePiece, saved: boolean): SaveTarget {
  // Empty texts are left out instead of being passed on as empty strings: meta '' with hot '9k'
  // gives { id, title, saved, hot: '9k' }.
  return { id, title, saved, ...(meta && { meta }), ...(hot && { hot }) };
}
