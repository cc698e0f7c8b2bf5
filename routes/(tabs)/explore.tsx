/*
 * Binds the explore tab to a screen kept outside the routes.
 */
import { KernelExploreScreen } from '@/kernel/explore/explore-screen';

export default KernelExploreScreen;
