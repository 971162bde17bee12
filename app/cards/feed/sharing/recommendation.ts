import type { User } from "@/common/User";

/** Returns the text below the title of a shared article that has no summary. */
export function recommendation({ name, enterpirseName }: User): string {
  return `${name || enterpirseName || "您的理财师"}为您推荐了一篇文章，快来查看吧！`;
}
