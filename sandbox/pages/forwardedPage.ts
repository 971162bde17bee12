import type { Platform } from "../platform/Platform";
import { sitePage } from "./sitePage";

/** The page that an adviser has made of an article, as their customers see it. Nothing when nobody has made it. */
export function forwardedPage(id: string | null, { state, objects }: Platform): string | undefined {
  const content = state.ownerContents.find((one) => String(one.id) === id);
  const page = content && objects.get(new URL(content.uri.output).pathname);
  return page && sitePage({ title: content.title, body: `<section>${page.content.toString()}</section>` });
}
