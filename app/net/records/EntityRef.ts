import type { Id } from "./Id";

/** Refers to a product or other content. If it can be shared, `realm` is a value of `Realm`. */
export interface EntityRef<Kind extends string = string> {
  realm: Kind;
  entityId?: Id;
}
