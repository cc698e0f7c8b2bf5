/*
 * Takes the index tab's screen from the shared SCREENS table.
 */
import { SCREENS } from '@/kernel/shell/screens';

export default SCREENS.home;
