/*
 * Builds the three ways to add a file to a request, pairing a button's icon and label with what
 * the file picker is asked for. Documents carry no type filter, the library takes images and
 * videos, and the camera takes images.
 */
import type { HomeTexts } from '@/kernel/i18n/english/home';
import type { PickRequest } from '@/kernel/platform/picked-file';
import type { EngineAttachment } from './engine-prompt';

export interface EngineTool {
  icon: 'clip' | 'photo' | 'camera';
  kind: EngineAttachment['kind'];
  label: string;
  request: PickRequest;
}

export function buildEngineTools(home: HomeTexts): EngineTool[] {
  return [
    { icon: 'clip', kind: 'attach', label: home.attach, request: { from: 'documents' } },
    {
      icon: 'photo',
      kind: 'gallery',
      label: home.gallery,
      request: { from: 'library', accept: 'image/*,video/*' },
    },
    {
      icon: 'camera',
      kind: 'camera',
      label: home.engineCamera,
      request: { from: 'camera', accept: 'image/*' },
    },
  ];
}
