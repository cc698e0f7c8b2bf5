import { keepCreateCategoryId } from '@/kernel/creation/create-category';
import { keepCreateModeId } from '@/kernel/creation/create-links';
import { createKeptLane } from '@/kernel/nav/kept-lane';

export const keptCreateCategory = createKeptLane('orvanta.create.lane', keepCreateCategoryId);
export const keptCreateMode = createKeptLane('orvanta.create.mode', keepCreateModeId);
