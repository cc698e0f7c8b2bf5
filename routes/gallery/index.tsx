import { SCREENS } from '@/kernel/shell/screens';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

// The components side by side, for development and the browser tests: in other builds there is no such page.
export default process.env.EXPO_PUBLIC_GALLERY === '1'
  ? lazyScreen(async () => (await import('@/gallery/gallery-page')).GalleryPage)
  : SCREENS.notFound;
