import type { ScreenName } from "@/common/screenName";
import type { ScreenToOpen } from "./Navigator";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

/** A screen's own parameters, and those that every screen accepts. */
export type OpeningProps<Name extends ScreenName> = ParamsOf<Name> & Omit<ScreenProps, "navigator">;

type Required<Props> = { [Key in keyof Props]-?: {} extends Pick<Props, Key> ? never : Key }[keyof Props] & string;

/** Accepts only screens without required parameters. For others, the compiler's message names the missing ones. */
export type OpensAlone<Name extends ScreenName> = {} extends OpeningProps<Name> ? Name : `is opened with ${Required<OpeningProps<Name>>}`;

/** Creates the description of a screen to open, and checks its parameters. */
export function screenToOpen<Name extends ScreenName>(screen: OpensAlone<Name>): ScreenToOpen;
export function screenToOpen<Name extends ScreenName>(screen: Name, props: OpeningProps<Name>): ScreenToOpen;
export function screenToOpen(screen: ScreenName, props?: object): ScreenToOpen {
  return { screen, props };
}
