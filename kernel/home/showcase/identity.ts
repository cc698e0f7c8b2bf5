/** For whoever draws a guest beside the home screen. @public */

/** What is shown of somebody who is not signed in. */
export const SHOWCASE_IDENTITY = { compute: '0' } as const;
