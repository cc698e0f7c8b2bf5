/** A browser is never an emulator of ours, and needs no library to know it. */
export const isRealDevice = () => true;
