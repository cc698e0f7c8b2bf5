/*
 * Keeps the last chosen create mode under its own key, with `keepCreateModeId` judging what was
 * stored.
 */
import { createKeptLane } from '@/kernel/nav/kept-lane';
import { keepCreateModeId } from '@/kernel/surfaces/links/create-links';

export const keptCreateMode = createKeptLane('orvanta.create.mode', keepCreateModeId);
