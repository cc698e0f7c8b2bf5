/*
 * Puts the eight imported models into one record, in which shorthand makes each import's name its
 * key; renaming an import therefore renames the model for lookups.
 */
import { orders } from './orders/orders.ts';
import { cards } from './payments/cards.ts';
import { store } from './payments/store.ts';
import { plans } from './plans/plans.ts';
import { choices } from './texts/choices.ts';
import { drafts } from './texts/drafts.ts';
import { lists } from './texts/lists.ts';
import { works } from './works/works.ts';
import type { Model } from './world/model.ts';

export const MODELS: Record<string, Model> = {
  ...{ works, plans, orders, store, cards },
  ...{ lists, drafts, choices },
};
