import { useEffect, useState } from 'react';
import {
  getPersonalizedRecommendations,
  type PersonalizedRecommendationResult,
  type PicksOptions,
} from './personalized-picks';

type Shown = Pick<PersonalizedRecommendationResult, 'items' | 'summary'>;

const NOTHING: Shown = { items: [], summary: '' };

/** The picks for a screen. Without `autoLoad` they come when `refresh` is called. */
export function usePersonalizedRecommendations({
  autoLoad = true,
  ...options
}: PicksOptions & { autoLoad?: boolean } = {}) {
  // As a text, since the lists among them are new ones each time the screen is drawn.
  const wish = JSON.stringify(options);
  const [round, setRound] = useState(0);
  const [answered, setAnswered] = useState<{ asked: string; shown: Shown } | null>(null);
  const asked = autoLoad || round > 0 ? `${round} ${wish}` : null;

  useEffect(() => {
    if (asked === null) return;
    let isWanted = true;
    const show = (shown: Shown) => {
      if (isWanted) setAnswered({ asked, shown });
    };
    getPersonalizedRecommendations(JSON.parse(wish)).then(show, () => show(NOTHING));
    return () => {
      isWanted = false;
    };
  }, [asked, wish]);

  const { items, summary } = answered?.shown ?? NOTHING;
  return {
    recommendations: items,
    summary,
    loading: asked !== null && answered?.asked !== asked,
    refresh: () => setRound((last) => last + 1),
  };
}
