/*
 * Binds the profile route among the tabs to its screen.
 */
import { KernelProfileScreen } from '@/kernel/profile/profile-screen';

export default KernelProfileScreen;
