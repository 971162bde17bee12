import { element } from "../element";

/** Downloads a file to the phone, which may open it with another app at once. */
export function saveToDownloads(file: File): void {
  const href = URL.createObjectURL(file);
  element("a", { href, download: file.name }).click();
  // Waits, because the browser reads the file only after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
