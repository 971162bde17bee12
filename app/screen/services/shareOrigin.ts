import type { User } from "@/common/User";
import type { Id } from "@/net/records/Id";

/** What the page behind a shared link reads in its address: the record that it shows, and whose share brought the visitor. */
export const shareOrigin = (id: Id | undefined, source: number, { entId, outId }: User) => ({
  value: id,
  entId,
  faId: outId,
  shareRegisterSource: source,
  shareRegisterSourceId: id,
  shareRegisterSourceFaId: outId,
});

/** The same for a page of the mini-program, which also tells the record's title. */
export const sceneOrigin = (id: Id | undefined, source: number, title: string | undefined, { outId }: User) => ({
  faOutId: outId,
  id,
  shareRegisterSource: source,
  shareRegisterSourceId: id,
  shareRegisterSourceTitle: title,
});
