/*
 * Loads an activity by its number, shows it with a footer of actions, and carries out those
 * actions. Two queries feed the page, the activity and whether there is a mini-program, and body
 * and footer stay empty until both have answers. `ActivityView` and `ActivityFooter` only report
 * presses through callbacks, while this class opens screens, asks the calendar question and
 * shares. The handlers read the loaded activity from the query when they run, which is sound
 * because their buttons exist only once it is there.
 */
import { attachedTarget } from "@/cards/SharePageModules/Product/attachedServices";
import { api, screenName } from "@/common";
import { env } from "@/common/env";
import { parseServerTime } from "@/common/serverTime";
import type { MaybeSignedIn } from "@/common/User";
import { checkMiniProgram } from "@/components/Share/miniProgramPage";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { addToPhoneCalendar } from "@/native/phoneCalendar";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { activityCard } from "./activityCard";
import { ActivityFooter } from "./ActivityFooter";
import { ActivityView } from "./ActivityView";
import { CalendarQuestion } from "./CalendarQuestion";
import { shareActionsOf } from "./shareActionsOf";

export interface ActivityDetailParams {
  /**
   * Only the number is used. The rest is loaded afresh, so an opener may pass a whole list entry.
   */
  activity: { no: Id };
  context?: MaybeSignedIn;
}

const RELEASED = 1;

/** The page of an activity. The adviser can add it to the calendar, sign customers up and share it. */
export class ActivityDetail extends Screen<ActivityDetailParams> {
  static override readonly screenOptions: ScreenOptions = { showFooter: true };

  readonly #no = String(this.props.activity.no);
  readonly #activity = this.requiredQuery(() => this.#load());
  /** If the enterprise has a mini-program, friends receive its card instead of a link. */
  readonly #hasMiniProgram = this.requiredQuery(checkMiniProgram);

  override componentDidMount(): void {
    super.componentDidMount();
    // Subscribes to the query instead of checking once, as a retry can also bring a withdrawn
    // activity. The subscription ends with the page.
    this.onUnmount(this.#activity.subscribe(() => this.#closeIfWithdrawn()));
    // Runs once per mount and apart from the queries, so a retry doesn't count another view.
    void this.#countView();
  }

  /** Keeps the activity on the screen if it is withdrawn while the adviser is reading it. */
  async #load(): Promise<ApiResult<Activity>> {
    const reply = await api.getActivityDetailNew({ no: this.#no });
    const shown = this.#activity.data;
    // If a reload finds the activity withdrawn, the earlier data is returned as a success and the
    // page stays as it was. On the first load there is nothing to keep, so the withdrawn activity
    // passes through and `#closeIfWithdrawn` acts on it.
    return shown && reply.data && !isReleased(reply.data) ? { success: true, data: shown } : reply;
  }

  #closeIfWithdrawn(): void {
    const { data: activity } = this.#activity;
    // Going back is the toast's callback, so the adviser can read the message first.
    if (activity && !isReleased(activity)) this.showToast("内容已失效！", () => this.back());
  }

  async #countView(): Promise<void> {
    const { success, msg } = await api.activityViewAdd({ acNo: this.#no, sourceId: 1 });
    if (!success) this.showErrorToast(msg);
  }

  /** Ignores `props.title`, because it depends on the opener. */
  override getTitle(): string {
    return "活动详情";
  }

  // Adding the activity to the calendars of the platform and of the phone.

  readonly #offerCalendar = () => {
    const component = <CalendarQuestion onCancel={() => this.selector?.cancel()} onConfirm={this.#addToCalendars} />;
    this.selector?.showOnCenter({ component, cancelable: true });
  };

  readonly #addToCalendars = () => {
    const { data: activity } = this.#activity;
    // The phone's calendar is handled in the callback of `hide`, while the platform's request
    // starts at once. Neither waits for the other, so a refusal by the server doesn't keep the
    // event from the phone.
    this.selector?.hide(() => void saveToPhoneCalendar(activity!));
    void this.#addToAgenda(activity!);
  };

  async #addToAgenda({ no }: Activity): Promise<void> {
    const { success } = await this.callServer(api.addMarketingActivity, { value: no });
    if (success) this.showToast("添加成功");
  }

  // Sharing.

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const activity = this.#activity.data!;
    // `isPlexa` counts as having a mini-program, whatever the query says.
    const hasMiniProgram = env.isPlexa || this.#hasMiniProgram.data === true;
    const share = await this.startShare();
    // Only a friend can get the card. With 朋友圈 this is false even if there is a mini-program, and
    // a link is sent.
    const options = { user: this.signedIn.user, share, isForMiniProgram: hasMiniProgram && target === "微信好友" };
    const { data: card } = await this.callServer(activityCard, activity, options);
    const { no, name: title } = activity;
    // Without a card, as when the server refuses to create the page, nothing is shared or
    // recorded.
    if (card) this.shareCard(card, target, { "respondent.realm": "ACTIVITY", "respondent.entityId": no, title });
  });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  override onSharePoster(): void {
    this.showModal(screenName.SHAREPOSTER, { data: this.#activity.data!, type: "ACTIVITY" });
  }

  /** The activity, once everything has loaded. Missing if it was withdrawn. */
  get #shownActivity(): Activity | undefined {
    const { data: activity } = this.#activity;
    // `false` is a valid answer to the mini-program query, so the test is for `undefined`. A plain
    // truth test would leave the page blank for enterprises without one.
    return activity && isReleased(activity) && this.#hasMiniProgram.data !== undefined ? activity : undefined;
  }

  override renderBody() {
    const activity = this.#shownActivity;
    if (!activity) return null;
    return (
      <ActivityView
        activity={activity}
        onPressCalendar={this.#offerCalendar}
        onOpenDocument={(title, uri) => this.pushModal(screenName.COMPONENTS_PDF, { title, uri, showWatermark: true })}
        onOpenVideo={(title, videoUrl) => this.pushModal(screenName.PLAINVIDEO, { title, videoUrl })}
        onOpenService={(service) => this.openTarget(attachedTarget(service, this.signedIn))}
      />
    );
  }

  /**
   * Uses the same getter as the body, so the two appear together.
   */
  override renderModal() {
    const activity = this.#shownActivity;
    if (!activity) return null;
    const params = { activityId: activity.no };
    return (
      <ActivityFooter
        activity={activity}
        onOpenSignUps={() => this.pushModal(screenName.DISCOVERY_ACTIVITY_APPLY, params)}
        onShare={() => this.showShareSheet({ shareActions: shareActionsOf(activity) })}
        onSignUp={() => this.showModal(screenName.DISCOVERY_ACTIVITY_ENROLLMENT, params)}
      />
    );
  }
}

/** Returns false if the enterprise has withdrawn the activity. */
const isReleased = ({ releaseStatus }: Activity): boolean => releaseStatus === RELEASED;

/** Downloads the event. The phone then offers to add it, so there is no message here. */
async function saveToPhoneCalendar({ name: title, summary: description, startTime }: Activity): Promise<void> {
  const start = parseServerTime(startTime);
  // An unreadable start time gives an invalid date, and then no event is created. A failure of the
  // phone's calendar is swallowed.
  if (!Number.isNaN(start.getTime())) await addToPhoneCalendar({ title, description, start }).catch(() => {});
}
