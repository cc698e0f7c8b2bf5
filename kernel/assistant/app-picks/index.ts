/** For hosts that recommend apps in conversations of their own. @public */

export { getPersonalizedRecommendations } from './personalized-picks';
export { buildRecommendationImBlocks } from './picks-im-blocks';
export { formatRecommendationReply } from './picks-reply';
export { usePersonalizedRecommendations } from './use-personalized-picks';
export { extractRecommendationProfile } from './user-profile';
