import { createKeptLane } from '@/kernel/nav/kept-lane';
import { keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';
import { keepCreateModeId } from '@/kernel/surfaces/links/create-links';

export const keptCreateCategory = createKeptLane('orvanta.create.lane', keepCreateCategoryId);
export const keptCreateMode = createKeptLane('orvanta.create.mode', keepCreateModeId);
