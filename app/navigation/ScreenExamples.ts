import type { ScreenArea, ScreenNameOf } from "@/common/screenAreas";
import type { ScreenName } from "@/common/screenName";
import type { ParamsOf } from "./ScreenParams";

/** A screen's parameters, or a function that loads them with the app's own calls. */
type ScreenExample<Name extends ScreenName> = ParamsOf<Name> | (() => Promise<ParamsOf<Name>>);

/**
 * Parameters that open the area's screens with the sandbox's data, for development and tests. "investor.detail@nameless" shows
 * another state of the screen "investor.detail". Screens that open without parameters need no example.
 */
export type ScreenExamples<Area extends ScreenArea> = {
  [Name in ScreenNameOf<Area> as {} extends ParamsOf<Name> ? never : Name]: ScreenExample<Name>;
} & {
  [Name in ScreenNameOf<Area> as Name | `${Name}@${string}`]?: ScreenExample<Name>;
};
