/*
 * Binds the today tab to its screen, imported directly.
 */
import { KernelTodayScreen } from '@/kernel/today/today-screen';

export default KernelTodayScreen;
