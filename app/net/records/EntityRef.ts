import type { Id } from "./Id";

/** Refers to any kind of content or product. Those that can be shared have a `Realm`. */
export interface EntityRef<Kind extends string = string> {
  realm: Kind;
  entityId?: Id;
}
