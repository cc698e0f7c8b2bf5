/** Whom a page is made for. */
export interface BuiltinPageUser {
  readonly userId?: string | null;
  readonly username?: string | null;
  readonly signedIn?: boolean;
}

export interface BuiltinPageOptions {
  /** The app's title as its caller knows it. */
  readonly title?: string | null;
  /** The app's own language when absent. */
  readonly locale?: string | null;
  /** The app runs on its development channel. */
  readonly isDev?: boolean;
  /** The wish that the app was made from. */
  readonly prompt?: string | null;
}

/** Makes a whole HTML document, from its arguments alone. */
export type PageGenerator = (
  appId?: string | null,
  user?: BuiltinPageUser | null,
  options?: BuiltinPageOptions | null,
) => string;
