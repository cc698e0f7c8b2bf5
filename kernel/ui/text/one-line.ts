/** A phone draws marks above the letters in full. */
export const ONE_LINE = null;
