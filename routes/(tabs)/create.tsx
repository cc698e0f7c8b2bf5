/*
 * Binds the create tab to its screen, imported directly, not lazily.
 */
import { KernelCreateScreen } from '@/kernel/creation/create-screen';

export default KernelCreateScreen;
