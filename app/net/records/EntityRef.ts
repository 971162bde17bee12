import type { Id } from "./Id";

/** Names one thing among all kinds of content and products. What can be shared has a `Realm`. */
export interface EntityRef<Kind extends string = string> {
  realm: Kind;
  entityId?: Id;
}
