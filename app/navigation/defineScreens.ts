import type { ComponentType } from "react";
import type { ScreenArea, ScreenNameOf } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

export interface ScreenEntry<Name extends ScreenName> {
  component: ComponentType<ScreenProps & ParamsOf<Name>>;
  /** Parameters that open the screen with the sandbox's data, for development and tests. */
  example: ParamsOf<Name>;
  /** Parameters for other states of the screen, by name: `{ nameless: { … } }`. */
  examples?: Record<string, ParamsOf<Name>>;
}

export type ScreenEntries<Area extends ScreenArea> = { [Name in ScreenNameOf<Area>]: ScreenEntry<Name> };

/**
 * Assigns a component to the name of each screen in the area. A missing component, or one whose props don't match
 * `ScreenParams`, doesn't compile.
 */
export function defineScreens<Area extends ScreenArea>(entries: ScreenEntries<Area>): ScreenEntries<Area> {
  return entries;
}
