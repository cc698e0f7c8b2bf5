import { createKeptLane } from '@/kernel/nav/kept-lane';
import { keepExploreChannelId } from '@/kernel/surfaces/links/explore-links';

/** The channel with which the next visit of Explore begins. */
export const keptChannel = createKeptLane('orvanta.explore.channel', keepExploreChannelId);
