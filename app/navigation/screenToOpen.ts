import type { ScreenName } from "@/common/screenName";
import type { ScreenToOpen } from "./Navigator";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

/** A screen's own parameters, and what an opener may hand to any screen. */
type OpeningProps<Name extends ScreenName> = ParamsOf<Name> & Omit<ScreenProps, "navigator">;

/** What comes after the name where a screen is opened; it may be left out when nothing in it is required. */
export type OpeningArgument<Name extends ScreenName> =
  {} extends OpeningProps<Name> ? [props?: OpeningProps<Name>] : [props: OpeningProps<Name>];

/** Describes a screen to open, as a root, a tab, a modal or in any other way, with its parameters checked. */
export function screenToOpen<Name extends ScreenName>(screen: Name, ...[props]: OpeningArgument<Name>): ScreenToOpen {
  return { screen, props };
}
