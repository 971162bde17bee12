import type { User } from "@/common/User";
import type { Id } from "@/net/records/Id";

/** The parameters in the address of a shared page: the record that it shows, and the adviser whose share brought the visitor. */
export const shareOrigin = (id: Id | undefined, source: number, { entId, outId }: User) => ({
  value: id,
  entId,
  faId: outId,
  shareRegisterSource: source,
  shareRegisterSourceId: id,
  shareRegisterSourceFaId: outId,
});

/** The parameters of a shared page in the mini-program. Unlike those of `shareOrigin`, they include the record's title. */
export const sceneOrigin = (id: Id | undefined, source: number, title: string | undefined, { outId }: User) => ({
  faOutId: outId,
  id,
  shareRegisterSource: source,
  shareRegisterSourceId: id,
  shareRegisterSourceTitle: title,
});
