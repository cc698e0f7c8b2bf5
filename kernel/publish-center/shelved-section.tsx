/*
 * Lists the withdrawn publications it is given as a titled section and, when more are folded away,
 * adds a way to see them all. The caller decides which rows come here and what both callbacks do.
 */
import type { Publication } from '@/kernel/bff/publications/publication';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { ShelvedRow } from './shelved-row';

interface PublishCenterShelvedProps {
  rows: readonly Publication[];
  /** How many more there are. */
  folded: number;
  heldId: string | null;
  onPutBack: (publication: Publication) => void;
  onSeeAll: () => void;
}

/** The works that were taken down last. */
export function PublishCenterShelved({
  rows,
  folded,
  heldId,
  onPutBack,
  onSeeAll,
}: PublishCenterShelvedProps) {
  const texts = useTexts(PUBLISH_TEXTS);
  // Without rows there is no section at all, not even its title.
  if (rows.length === 0) return null;
  const { shelvedRecent, shelvedTitle, shelvedSeeAll } = texts;
  // False when nothing is folded, and spreading false adds no props. With 3 rows and 4 folded, the
  // title counts 3 and the link counts 7.
  const more = folded > 0 && {
    moreLabel: interpolate(shelvedSeeAll, { count: rows.length + folded }),
    onMore: () => {
      hapticLight();
      onSeeAll();
    },
  };
  return (
    <AppSection
      flush
      title={more ? interpolate(shelvedRecent, { count: rows.length }) : shelvedTitle}
      {...more}
    >
      {rows.map((row) => (
        <ShelvedRow key={row.contentId} publication={row} heldId={heldId} onPutBack={onPutBack} />
      ))}
    </AppSection>
  );
}
