import { createKeptLane } from '@/kernel/nav/kept-lane';
import { keepWonderSegmentId } from '@/kernel/surfaces/links/wonder-links';

/** The segment with which the next visit of Wonder begins. */
export const keptWonderSegment = createKeptLane('orvanta.wonder.segment', keepWonderSegmentId);
