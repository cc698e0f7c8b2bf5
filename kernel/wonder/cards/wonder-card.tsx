/*
 * Chooses the component that draws a card from the model's `kind`; whatever is not a feature, tile
 * or rank is drawn as a quote row.
 */
import type { WonderCardModel } from './card-model';
import { FeatureCard } from './feature-card';
import { WonderQuoteRow } from './quote-row';
import { WonderRankRow } from './rank-row';
import { TileCard } from './tile-card';

export function WonderCard({ model }: { model: WonderCardModel }) {
  if (model.kind === 'feature') return <FeatureCard {...model} />;
  if (model.kind === 'tile') return <TileCard {...model} />;
  if (model.kind === 'rank') return <WonderRankRow {...model} />;
  return <WonderQuoteRow {...model} />;
}
