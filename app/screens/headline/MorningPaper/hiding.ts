import type { AudioBlock, PageBlock, ProductBlock } from "@/cards/SharePageModules/PageBlock";
import { isSameId } from "@/common/isSameId";
import type { Id } from "@/net/records/Id";
import type { PaperParts } from "./paperBlocks";

/** The blocks that advisers can hide from their customers. */
export type HideableBlock = Exclude<PageBlock, AudioBlock | ProductBlock>;

/** Returns the request that hides a block from the adviser's customers, or shows it again. */
export const hideRequest = (block: HideableBlock, headlineId: Id, hide: boolean) => ({
  hide,
  headlineId,
  type: block.type ?? "",
  ...("id" in block ? { realm: "HEADLINE_URI", entityId: block.id } : { realm: block.type, entityId: headlineId }),
});

/** Returns the paper with the block hidden or shown. If the block has a type, all blocks of this type change with it. */
export function withHidden(parts: PaperParts, block: HideableBlock, hide: boolean): PaperParts {
  const { headline, news = [] } = parts;
  if (block.type === "ADSHOW") return { ...parts, hidesBanner: hide };
  if (!("id" in block)) return { ...parts, headline: { ...headline, [block.type]: hide } };
  const isAffected = ({ id, type }: { id: Id; type?: string }) => (block.type ? type === block.type : isSameId(id, block.id));
  const changed = news.filter(isAffected).map(({ id }) => ({ id, hide }));
  const others = headline.uris?.filter(({ id }) => !changed.some((one) => isSameId(one.id, id))) ?? [];
  return { ...parts, headline: { ...headline, uris: [...others, ...changed] } };
}
