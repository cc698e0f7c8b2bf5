// The components side by side, for development and the browser tests: other builds leave the page out.
const page = process.env.EXPO_PUBLIC_GALLERY === '1' ? require('@/gallery/gallery-page') : null;

export default page?.GalleryPage ?? (() => null);
