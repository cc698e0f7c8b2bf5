/*
 * Binds the path `/run` to its screen from the kernel.
 */
import { KernelRunScreen } from '@/kernel/run/run-screen';

export default KernelRunScreen;
