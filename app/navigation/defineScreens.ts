import type { ComponentType } from "react";
import type { ScreenArea, ScreenNameOf } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

export interface ScreenEntry<Name extends ScreenName> {
  component: ComponentType<ScreenProps & ParamsOf<Name>>;
  /** Parameters that open the screen on the sandbox's data, so that every screen can be looked at. */
  example: ParamsOf<Name>;
  /** Others that show it in another state, by a word for each: `{ nameless: { … } }`. */
  examples?: Record<string, ParamsOf<Name>>;
}

export type ScreenEntries<Area extends ScreenArea> = { [Name in ScreenNameOf<Area>]: ScreenEntry<Name> };

/**
 * Joins the names of an area's screens with their components, and checks both against `ScreenParams`: a name
 * without a component, or a component under a wrong name, does not compile.
 */
export function defineScreens<Area extends ScreenArea>(entries: ScreenEntries<Area>): ScreenEntries<Area> {
  return entries;
}
