import type { ScreenName } from "@/common/screenName";
import type { SignedIn, MaybeSignedIn } from "@/common/User";
import type { OpeningProps } from "@/navigation/screenToOpen";

/** What a screen that a link opens is made from: what the opener handed over, and what the link says itself. */
export interface LinkInput {
  context?: MaybeSignedIn;
  /** The link's own pairs; without any the opener's `data`. */
  data: Record<string, unknown>;
  title?: string;
  [extra: string]: unknown;
}

/** The same, opened by somebody who is signed in. */
export interface AdviserInput extends LinkInput {
  context: SignedIn;
}

type Prepared<Props> = Props | LinkRefusal | Promise<Props | LinkRefusal>;

/** Why the screen can't open now, in the adviser's language. */
export class LinkRefusal {
  readonly msg: string;

  constructor(msg = "") {
    this.msg = msg;
  }
}

/** Where an action link leads. */
export interface ActionRoute {
  screen: ScreenName;
  /** One of the main screen's own tabs: it is switched to where that can be done. */
  isTab?: true;
  /** Makes what the screen is opened with. */
  subscribe?: (input: LinkInput) => Prepared<object>;
}

/** A screen that is opened with nothing, or with what `propsOf` makes. */
export function opens<Name extends ScreenName>(screen: Name, propsOf?: (input: LinkInput) => Prepared<OpeningProps<Name>>): ActionRoute {
  return { screen, subscribe: propsOf };
}

/** The same for a screen that is made for the adviser: nobody else opens it. */
export function opensForAdviser<Name extends ScreenName>(
  screen: Name,
  propsOf: (input: AdviserInput) => Prepared<OpeningProps<Name>>,
): ActionRoute {
  return { screen, subscribe: (input) => (isOfAdviser(input) ? propsOf(input) : new LinkRefusal()) };
}

export const tab = (screen: ScreenName): ActionRoute => ({ screen, isTab: true });

export const isOfAdviser = (input: LinkInput): input is AdviserInput => Boolean(input.context?.user && input.context.token);
