/*
 * Draws the star of one app from its `favorite`, and asks for the opposite when pressed. It keeps
 * no state of its own, so the star changes only when a new `app` is passed in, and a failed change
 * leaves it as it was.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ToggleStar } from '@/kernel/market/stars/use-star-echo';
import { MarkButton } from '@/kernel/ui/buttons/mark-button';

interface ShelfStarButtonProps {
  app: Pick<CatalogApp, 'appId' | 'favorite'>;
  onToggle: ToggleStar;
}

/** Shows what the server has confirmed, and nothing sooner. */
export function ShelfStarButton({ app: { appId, favorite }, onToggle }: ShelfStarButtonProps) {
  const { save, saved } = useTexts(MARKET_TEXTS);
  return (
    <MarkButton
      icon="star"
      label={favorite ? saved : save}
      on={favorite}
      onPress={() => onToggle(appId, !favorite)}
    />
  );
}
