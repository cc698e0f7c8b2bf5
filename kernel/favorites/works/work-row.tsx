/*
 * Draws one starred work as a row that opens when pressed, with a star button at its side. It
 * keeps no state of its own.
 */
import { useWorkStar } from '@/kernel/creation/favorites/use-work-star';
import { placedMedia } from '@/kernel/creation/works/placed-media';
import { WorkThumb } from '@/kernel/creation/works/work-thumb';
import { KeptRow } from '@/kernel/favorites/kept-row';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { MarkButton } from '@/kernel/ui/buttons/mark-button';
import type { FavoredWork } from './use-favored-works';

interface FavoriteWorkRowProps {
  /**
   * Has to be a starred work, because the star button is drawn as on without looking the id up.
   */
  work: FavoredWork;
  onOpen: (work: FavoredWork) => void;
}

export function FavoriteWorkRow({ work, onOpen }: FavoriteWorkRowProps) {
  const { saved } = useTexts(MARKET_TEXTS);
  const { press } = useWorkStar();
  const { id, job, title, line } = work;
  // The image stands in when the cover is null or undefined.
  const { coverUrl, imageUrl } = placedMedia(job);
  return (
    <KeptRow
      picture={<WorkThumb kind={job.kind} cover={coverUrl ?? imageUrl} />}
      title={title}
      line={line}
      onOpen={() => onOpen(work)}
      action={<MarkButton icon="star" on label={saved} onPress={() => void press(id, true)} />}
    />
  );
}
