import { attachedTarget } from "@/cards/SharePageModules/Product/attachedServices";
import { api, DateX, screenName } from "@/common";
import type { SignInContext } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { addToPhoneCalendar } from "@/native/phoneCalendar";
import type { Activity } from "@/net/records/Activity";
import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";
import { activityCard } from "./activityCard";
import { ActivityFooter } from "./ActivityFooter";
import { ActivityView } from "./ActivityView";
import { CalendarQuestion } from "./CalendarQuestion";
import { isReleased, loadActivity, type LoadedActivity } from "./loadActivity";
import { shareActionsOf } from "./shareActionsOf";

export interface ActivityDetailParams {
  /** The rest is loaded. */
  activity: { no: Id };
  context?: SignInContext;
}

/** An activity, and all that the adviser does with it: note it down, sign customers up, pass it on. */
export class ActivityDetail extends Screen<ActivityDetailParams, Partial<LoadedActivity>> {
  static override readonly frame = { showFooter: true };

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const no = String(this.props.activity.no);
    const { data: loaded } = await this.untilLoaded(loadActivity, no);
    void this.#countView(no);
    if (isReleased(loaded.activity)) this.setState(loaded);
    else this.showToast("内容已失效！", () => this.back());
  }

  async #countView(acNo: string): Promise<void> {
    const { success, msg } = await api.activityViewAdd({ acNo, sourceId: 1 });
    if (!success) this.showToast(msg);
  }

  /** Openers name their own titles. */
  override getTitle(): string {
    return "活动详情";
  }

  // The calendars: the adviser's on the platform, and the phone's.

  readonly #offerCalendar = () => {
    const component = <CalendarQuestion onCancel={() => this.selector?.cancel()} onConfirm={this.#addToCalendars} />;
    this.selector?.showOnCenter({ component, cancelable: true });
  };

  readonly #addToCalendars = () => {
    const { activity } = this.state;
    this.selector?.hide(() => void noteOnPhone(activity!));
    void this.#addToAgenda(activity!);
  };

  async #addToAgenda({ no }: Activity): Promise<void> {
    const { success } = await this.askServer(api.addMarketingActivity, { value: no });
    if (success) this.showToast("添加成功");
  }

  // Sharing.

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const { hasMiniProgram = false } = this.state;
    const activity = this.state.activity!;
    const share = await this.startShare();
    const wish = { user: this.signedIn.user, share, isForMiniProgram: hasMiniProgram && target === "微信好友" };
    const { data: card } = await this.askServer(activityCard, activity, wish);
    const { no, name: title } = activity;
    if (card) this.shareCard(card, target, { "respondent.realm": "ACTIVITY", "respondent.entityId": no, title });
  });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  override onSharePoster(): void {
    this.showModal(screenName.SHAREPOSTER, { data: this.state.activity!, type: "ACTIVITY" });
  }

  override renderBody() {
    const { activity, services } = this.state;
    if (!activity) return null;
    return (
      <ActivityView
        activity={activity}
        services={services}
        onPressCalendar={this.#offerCalendar}
        onOpenDocument={(title, uri) => this.pushModal(screenName.COMPONENTS_PDF, { title, uri, showWatermark: true })}
        onOpenVideo={(title, videoUrl) => this.pushModal(screenName.PLAINVIDEO, { title, videoUrl })}
        onOpenService={(service) => this.follow(attachedTarget(service, this.signedIn))}
      />
    );
  }

  override renderModal() {
    const { activity } = this.state;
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

/** The phone asks the adviser herself, and doesn't tell what she answered. */
async function noteOnPhone({ name: title, summary: description, startTime }: Activity): Promise<void> {
  const start = new DateX(startTime ?? "").$date;
  if (!Number.isNaN(start.getTime())) await addToPhoneCalendar({ title, description, start }).catch(() => {});
}
