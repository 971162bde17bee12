import type { ScreenName } from "@/common/screenName";
import type { User } from "@/common/User";
import type { OpeningProps } from "@/navigation/screenToOpen";
import type { ShareChoice } from "../subscription/CardAction";

/** What the moments ask of the page that shows them. */
export interface FeedHost {
  readonly context: { user: User; token: string };
  pushModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>): void;
  showModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>): void;
  showToast(msg: string): void;
  showShareSheet(): Promise<ShareChoice>;
  /** Shows the loading view while it asks the server. Never rejects. */
  press(work: () => Promise<unknown>): Promise<void>;
}
