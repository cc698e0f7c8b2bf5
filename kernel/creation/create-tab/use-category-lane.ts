import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModulesReady } from '@/kernel/modules/module-gate';
import { useAddressLane, useLaneFallback } from '@/kernel/nav/use-address-lane';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import {
  type CreateCategory,
  readCreateCategoryParam,
} from '@/kernel/surfaces/links/create-category';
import { keptCreateCategory } from './kept-prompt';
import { pickCreateCategory, useVisibleCreateCategories } from './visible-categories';

/** What the studio makes, in step with the tab's address. What is shown is always one that the server offers. */
export function useCreateCategoryLane(account: string) {
  const categories = useVisibleCreateCategories(useTexts(CREATION_TEXTS));
  const address = useAddressLane('category', readCreateCategoryParam, follow);
  const wanted = useKeptChoice<CreateCategory>({
    lane: keptCreateCategory,
    asked: address.parked,
    // The composer's text is kept for the next visit, and the category has to fit it.
    keepsAsked: true,
    usual: 'coding',
    account,
    onRestored: address.mark,
  });
  const category = pickCreateCategory(categories, wanted.value);
  useLaneFallback(address, wanted.value, category.id, wanted.fallBack, useModulesReady());

  /** Follows the address. Changes that the tab itself made to the address come back here and are ignored. */
  function follow(next: CreateCategory) {
    if (next !== wanted.value) wanted.choose(next);
  }

  function choose(next: CreateCategory) {
    wanted.choose(next);
    address.mark(next);
  }

  return { categories, category, isKnown: wanted.isKnown, left: wanted.left, choose };
}
