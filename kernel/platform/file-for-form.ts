export interface FileForForm {
  uri: string;
  name: string;
  mime: string;
}

/** A file on the device that has been found, and can go into a form. */
export interface FormFile {
  /** In bytes. */
  size: number;
  addTo(form: FormData, field: string): void;
}
