import type { PageBlock } from "@/cards/SharePageModules/PageBlock";
import type { HeadlineItem } from "@/net/records/Headline";

export interface CandidateGroup {
  /** Of the block. */
  id: string;
  items: readonly HeadlineItem[];
}

/** What may lead the paper, as it stands there: the present headline and the news of the common blocks. */
export function candidatesIn(blocks: readonly PageBlock[]): CandidateGroup[] {
  return blocks.flatMap((block) => {
    if (block.type !== undefined && block.type !== "FINANCE") return [];
    const { type, id, items = [] } = block;
    return { id: String(id), items: type === "FINANCE" ? items.slice(0, 1) : items };
  });
}
