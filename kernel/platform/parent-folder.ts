import type { OptionalModules } from './optional-module-types';

type FileSystem = OptionalModules['expo-file-system/legacy'];

/** Makes the folder in which a file is to lie, with all above it. */
export async function makeParentFolder(files: FileSystem, fileUri: string): Promise<void> {
  const folder = fileUri.slice(0, fileUri.lastIndexOf('/') + 1);
  if (!folder || (await files.getInfoAsync(folder)).exists) return;
  await files.makeDirectoryAsync(folder, { intermediates: true });
}
