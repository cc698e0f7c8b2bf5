import { createCell } from '@/kernel/signals/cell';

/** Whether the sheet shows the form for a new account, so that its title can say so. */
export const signUpShown = createCell(false);
