import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

// The components side by side, for development and the browser tests: other builds leave the page out.
export default process.env.EXPO_PUBLIC_GALLERY === '1'
  ? lazyScreen(async () => (await import('@/gallery/gallery-page')).GalleryPage)
  : () => null;
