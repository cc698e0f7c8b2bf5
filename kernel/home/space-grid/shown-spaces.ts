import { createCell } from '@/kernel/signals/cell';

/** The ids of the apps that the grid showed last: what stands below it need not show them again. */
export const shownSpaces = createCell<readonly string[]>([]);
