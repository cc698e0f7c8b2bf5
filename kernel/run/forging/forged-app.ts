/** An app that has just been made, as it is entered. */
export interface ForgedApp {
  appId: string;
  url?: string;
  title?: string;
}
