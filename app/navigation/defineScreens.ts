import type { ComponentType } from "react";
import type { ScreenArea, ScreenNameOf } from "@/common/screenAreas";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

export type ScreenComponents<Area extends ScreenArea> = {
  [Name in ScreenNameOf<Area>]: ComponentType<ScreenProps & ParamsOf<Name>>;
};

/**
 * Assigns a component to the name of each screen in the area. A missing component, or one whose props don't match
 * `ScreenParams`, doesn't compile.
 */
export function defineScreens<Area extends ScreenArea>(components: ScreenComponents<Area>): ScreenComponents<Area> {
  return components;
}
