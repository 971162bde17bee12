import type { ComponentType } from "react";
import type { ScreenName } from "@/common/screenName";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

export interface ScreenEntry<Name extends ScreenName> {
  component: ComponentType<ScreenProps & ParamsOf<Name>>;
  /** Parameters that open the screen on the sandbox's data, so that every screen can be looked at. */
  example: ParamsOf<Name>;
  /** Not built yet: a placeholder stands in. */
  comingSoon?: true;
}

export type ScreenEntries<Name extends ScreenName> = { [N in Name]: ScreenEntry<N> };

/** Joins the names of an area's screens with their components, and checks both against `ScreenParams`. */
export function defineScreens<Name extends ScreenName>(entries: ScreenEntries<Name>): ScreenEntries<Name> {
  return entries;
}
