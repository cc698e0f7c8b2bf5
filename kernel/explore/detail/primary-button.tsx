/*
 * Draws the button that opens the work itself, chosen by the view's form and media address. An app
 * closes the sheet and runs, a sound plays in place, and other media is enlarged or opened as a
 * link. A piece that is no app and has no media gets no button.
 */
import { openWork } from '@/kernel/apps/open-work';
import { mediaKindOf } from '@/kernel/bff/discover/media-kind';
import { useSound } from '@/kernel/creation/preview/use-sound';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openHref } from '@/kernel/surfaces/links/open-href';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import type { DetailView } from './detail-view';

interface DetailPrimaryButtonProps {
  view: DetailView;
  onClose: () => void;
  onEnlarge: () => void;
}

/** Runs the piece, plays it, or opens what it was published with. */
export function DetailPrimaryButton({ view, onClose, onEnlarge }: DetailPrimaryButtonProps) {
  const { runApp, openMedia } = useTexts(EXPLORE_TEXTS).detail;
  const { piece, form, mediaUrl, pageUrl } = view;
  if (form === 'app') {
    const { id, title } = piece;
    // pageUrl is undefined for an app without a published page, which leaves openWork the id and
    // title.
    const run = () => openWork({ id, title, type: 'app', cdnUrl: pageUrl });
    return <AppButton label={runApp} onPress={() => closeThenOpen(onClose, run)} />;
  }
  if (!mediaUrl) return null;
  // The address as key gives each sound a fresh button, so stepping to another song does not carry
  // over the playing state.
  if (form === 'sound') return <ListenButton key={mediaUrl} url={mediaUrl} />;
  // The file is asked, not the form: a film known only by its list cover has a picture here and is
  // enlarged.
  const open = mediaKindOf(mediaUrl) === 'picture' ? onEnlarge : () => void openHref(mediaUrl);
  return <AppButton label={openMedia} onPress={open} />;
}

/**
 * A component of its own, because useSound is a hook and may not be called after the early returns
 * above.
 */
function ListenButton({ url }: { url: string }) {
  const { audioLabel } = useTexts(EXPLORE_TEXTS).detail;
  const { pause } = useTexts(CREATION_TEXTS).job;
  const { playing, toggle } = useSound(url);
  return (
    <AppButton
      label={playing ? pause : audioLabel}
      variant={playing ? 'ghost' : 'primary'}
      onPress={toggle}
    />
  );
}
