import type { ScreenName } from "@/common/screenName";
import type { ScreenToOpen } from "./Navigator";
import type { ParamsOf } from "./ScreenParams";
import type { ScreenProps } from "./ScreenProps";

/** A screen's own parameters, and what an opener may hand to any screen. */
export type OpeningProps<Name extends ScreenName> = ParamsOf<Name> & Omit<ScreenProps, "navigator">;

type Required<Props> = { [Key in keyof Props]-?: {} extends Pick<Props, Key> ? never : Key }[keyof Props] & string;

/** A screen that opens without parameters. The name of any other doesn't compile, and the message says what it needs. */
export type OpensAlone<Name extends ScreenName> = {} extends OpeningProps<Name> ? Name : `is opened with ${Required<OpeningProps<Name>>}`;

/** Describes a screen to open, as a root, a tab, a modal or in any other way, with its parameters checked. */
export function screenToOpen<Name extends ScreenName>(screen: OpensAlone<Name>): ScreenToOpen;
export function screenToOpen<Name extends ScreenName>(screen: Name, props: OpeningProps<Name>): ScreenToOpen;
export function screenToOpen(screen: ScreenName, props?: object): ScreenToOpen {
  return { screen, props };
}
