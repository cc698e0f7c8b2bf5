/*
 * Fits an app into the common KeptRow, with its badge as the picture and a star button as the
 * action. Both callbacks get the whole item back.
 */
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import type { SearchRow } from '@/kernel/apps/search-row';
import { ShelfStarButton } from '@/kernel/market/shelf/star-button';
import { KeptRow } from './kept-row';

interface FavoriteStarRowProps {
  item: SearchRow;
  onOpen: (item: SearchRow) => void;
  onStar: (item: SearchRow) => void;
}

/** An app that is starred, or was opened lately. */
export function FavoriteStarRow({ item, onOpen, onStar }: FavoriteStarRowProps) {
  const { appId, title, subtitle, iconUrl, starred } = item;
  // A subtitle equal to the title becomes empty, and KeptRow then leaves out the second line.
  // Without an appId there is no star button.
  return (
    <KeptRow
      picture={
        <MicroAppBadge appId={appId} title={title} uri={iconUrl} size={40} showBadge={false} />
      }
      title={title}
      line={subtitle === title ? '' : subtitle}
      onOpen={() => onOpen(item)}
      action={
        appId !== '' && (
          <ShelfStarButton app={{ appId, favorite: starred }} onToggle={() => onStar(item)} />
        )
      }
    />
  );
}
