import { cleanHtml } from "@/common/cleanHtml";

/** Makes a page of what is left of the HTML. */
async function showClean(html: string): Promise<string> {
  return (document.body.innerHTML = await cleanHtml(html));
}

Object.assign(window, { showClean });

declare global {
  var showClean: (html: string) => Promise<string>;
}
