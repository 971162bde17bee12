import type { ComponentType } from "react";

/** Stands in the kit for a component that is not built yet. In development it draws its name. */
// What it will take, only the component itself will say.
// oxlint-disable-next-line typescript/no-explicit-any
export function notBuilt(name: string): ComponentType<any> {
  const Placeholder = () => (import.meta.env.DEV ? <small>{name}</small> : null);
  Placeholder.displayName = name;
  return Placeholder;
}
