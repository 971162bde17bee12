import type { ScreenName } from "@/common/screenName";
import type { SignedIn } from "@/common/User";
import type { OpeningProps } from "@/navigation/screenToOpen";
import type { Screen } from "@/screen/Screen";
import type { ShareChoice } from "../subscription/CardAction";
import { type RunWithLoading, createRunWithLoading } from "../subscription/createRunWithLoading";
import { chooseShare } from "../subscription/registor";

/** The page that shows the feed of ready-made posts. */
export interface FeedHost {
  readonly context: SignedIn;
  pushModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>): void;
  showModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>): void;
  showToast(msg: string): void;
  showShareSheet(): Promise<ShareChoice>;
  runWithLoading: RunWithLoading;
}

export function feedHost<Params, State>(screen: Screen<Params, State>): FeedHost {
  return {
    context: screen.signedIn,
    pushModal: (name: ScreenName, params: object) => screen.openTarget({ screen: name, props: { ...params } }),
    showModal: (name, params) => screen.showModal(name, params),
    showToast: (msg) => screen.isInFront && screen.showToast(msg),
    showShareSheet: async () => (screen.selector ? chooseShare(screen.selector) : { success: false }),
    runWithLoading: createRunWithLoading((work) => screen.withLoadingView(work)),
  };
}
