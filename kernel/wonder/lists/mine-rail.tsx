import { interpolate } from '@/kernel/i18n/translate';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';

interface MineRailProps {
  /** What is chosen here, for a screen reader. */
  label: string;
  all: string;
  /** With "{count}". */
  mine: string;
  count: number;
  onlyMine: boolean;
  onMove: (onlyMine: boolean) => void;
}

/** All of a list, or only what the user has marked. Not there before they have marked anything. */
export function MineRail({ label, all, mine, count, onlyMine, onMove }: MineRailProps) {
  if (count === 0) return null;
  return (
    <AppFilterRail
      label={label}
      options={[
        { id: 'all', label: all },
        { id: 'mine', label: interpolate(mine, { count }) },
      ]}
      value={onlyMine ? 'mine' : 'all'}
      onChange={(stop) => onMove(stop === 'mine')}
    />
  );
}
