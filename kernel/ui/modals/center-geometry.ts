interface WindowRoom {
  windowHeight: number;
  top: number;
  bottom: number;
}

export function centerPanelWidth(windowWidth: number): number {
  return Math.min(440, Math.round(0.92 * windowWidth));
}

export function centerBodyHeight({ windowHeight, top, bottom }: WindowRoom): number {
  return Math.round(0.86 * Math.max(320, windowHeight - top - bottom));
}

/** The greatest height of an image preview, and the height that it takes. */
export function previewHeight({ windowHeight, top, bottom }: WindowRoom) {
  const room = Math.max(280, windowHeight - Math.max(top + 16, 56) - Math.max(bottom + 16, 32));
  return { maxHeight: room, height: Math.min(Math.round(0.88 * windowHeight), room) };
}
