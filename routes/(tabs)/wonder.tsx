/*
 * Binds the wonder tab to its screen from the kernel.
 */
import { KernelWonderScreen } from '@/kernel/wonder/wonder-screen';

export default KernelWonderScreen;
