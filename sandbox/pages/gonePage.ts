import { sitePage } from "./sitePage";

/** Stands where something was that has been withdrawn or deleted since it was shared. */
export const gonePage = (title: string, advice: string): string =>
  sitePage({ title, body: `<section><h1>内容已失效</h1><p>${advice}</p></section>` });
