import { element } from "../element";

/** Hands the phone a file to keep, or to open with what it has for such files. */
export function offerFile(file: File): void {
  const href = URL.createObjectURL(file);
  element("a", { href, download: file.name }).click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
