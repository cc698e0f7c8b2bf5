import { AppShowMore } from './app-show-more';
import type { ShownRows } from './use-shown-rows';

interface MoreRowsProps {
  of: ShownRows<unknown>;
  /** Its "{count}" becomes the number of rows left. */
  more: string;
  fold: string;
}

/** The way on, and back, under the rows of `useShownRows`. */
export function MoreRows({
  of: { left, grow, expanded, fold: onFold },
  more,
  fold,
}: MoreRowsProps) {
  return (
    <AppShowMore
      label={more}
      left={left}
      onPress={grow}
      expanded={expanded}
      foldLabel={fold}
      onFold={onFold}
    />
  );
}
