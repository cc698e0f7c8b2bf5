/*
 * Fits a withdrawn publication into the common row: the card and its single verb both lead to
 * onPutBack, which the panel answers with a question before anything is published.
 */
import type { Publication } from '@/kernel/bff/publications/publication';
import { publicationStatusLabel } from '@/kernel/creation/publish/publish-words';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { PublishCenterRow } from './publication-row';

interface ShelvedRowProps {
  publication: Publication;
  /**
   * Id of the publication being worked on, or null. Any id disables this row; only its own id also
   * marks it as held.
   */
  heldId: string | null;
  onPutBack: (publication: Publication) => void;
}

/** A work that was taken down, and can be published again. */
export function ShelvedRow({ publication, heldId, onPutBack }: ShelvedRowProps) {
  const { republish } = useTexts(PUBLISH_TEXTS);
  const ask = () => onPutBack(publication);
  return (
    <PublishCenterRow
      publication={publication}
      line={publicationStatusLabel('withdrawn', useLocale())}
      openLabel={republish}
      onOpen={() => {
        // The verb's touchable is given its light feedback in the common row, so only the press on
        // the card asks for it here.
        hapticLight();
        ask();
      }}
      verbs={[{ key: 'republish', label: republish, onPress: ask }]}
      held={publication.contentId === heldId}
      busy={heldId !== null}
    />
  );
}
