import { element } from "../element";

/** Hands the phone a file to keep under this name, or to open with what it has for such files. */
export function offerFile(file: Blob, name: string): void {
  const href = URL.createObjectURL(file);
  element("a", { href, download: name }).click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
