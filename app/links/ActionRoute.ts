import type { ScreenName } from "@/common/screenName";
import type { SignedIn, MaybeSignedIn } from "@/common/User";
import type { OpeningProps } from "@/navigation/screenToOpen";

/** The data for a screen that a link opens: the opener's parameters, and those in the link itself. */
export interface LinkInput {
  context?: MaybeSignedIn;
  /** The parameters in the link, or the opener's `data` if there are none. */
  data: Record<string, unknown>;
  title?: string;
  [extra: string]: unknown;
}

/** The input for a link that a signed-in adviser has opened. */
export interface AdviserInput extends LinkInput {
  context: SignedIn;
}

type Prepared<Props> = Props | LinkRefusal | Promise<Props | LinkRefusal>;

/** The reason why a screen can't be opened. `msg` is shown to the adviser. */
export class LinkRefusal {
  readonly msg: string;

  constructor(msg = "") {
    this.msg = msg;
  }
}

/** The screen that an action link opens. */
export interface ActionRoute {
  screen: ScreenName;
  /** The screen can be a tab of the main screen. If possible, the link selects this tab instead of opening the screen again. */
  isTab?: true;
  /** Creates the parameters of the screen. */
  subscribe?: (input: LinkInput) => Prepared<object>;
}

/** Creates a route to a screen. Without `propsOf`, the screen gets no parameters. */
export function screenRoute<Name extends ScreenName>(
  screen: Name,
  propsOf?: (input: LinkInput) => Prepared<OpeningProps<Name>>,
): ActionRoute {
  return { screen, subscribe: propsOf };
}

/** Creates a route to a screen that only opens for a signed-in adviser. */
export function adviserRoute<Name extends ScreenName>(
  screen: Name,
  propsOf: (input: AdviserInput) => Prepared<OpeningProps<Name>>,
): ActionRoute {
  return { screen, subscribe: (input) => (isAdviserInput(input) ? propsOf(input) : new LinkRefusal()) };
}

export const tabRoute = (screen: ScreenName): ActionRoute => ({ screen, isTab: true });

export const isAdviserInput = (input: LinkInput): input is AdviserInput => Boolean(input.context?.user && input.context.token);
