import { createRef, type ReactNode } from "react";
import { educationCard } from "@/cards/sharing/educationCard";
import { screenName, theme, asNumber, asString } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { User } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import type { Query } from "@/net/Query";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { FadingHeaderHandle } from "@/screen/FadingHeader/FadingHeader";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FadingHeader, POSTER_ACTIONS, Screen } from "@/uiKit";
import type { CourseFile } from "./educationSections";
import styles from "./EducationPage.module.css";

/** The scroll offset in px from which on the title bar is more than half opaque. */
const HALF_SHOWN = 100;

/** The base class for the pages of topics and single items. It has a title that fades in, favours and sharing. */
export abstract class EducationPage<Params extends { course: EducationCourse }, State = {}> extends Screen<Params, State> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showFooter: true };

  readonly #titleBar = createRef<FadingHeaderHandle>();
  #isTitleShown = false;
  #currentColour = "#fff";

  /** The full record of the topic or item. */
  protected abstract readonly record: Query<ApiResult<EducationCourse>>;
  /** True for courses from the marketing centre. Shared links pass this on to the customers' pages. */
  protected abstract readonly isFromCenter: boolean;
  protected abstract pictureToShare(course: EducationCourse): string | undefined;
  protected abstract pictureOfPoster(course: EducationCourse): string | undefined;
  /** Adds the adviser's favour to the course, or removes it. */
  protected abstract readonly toggleFavour: (course: EducationCourse, adviser: User) => Promise<ApiResult>;

  protected get course(): EducationCourse | undefined {
    return this.record.data;
  }

  /** The full record, or the opener's data until it has loaded. */
  protected get knownCourse(): EducationCourse {
    return this.course ?? this.props.course;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.#updateStatusBar();
    this.onUnmount(this.record.subscribe(() => this.#closeIfWithdrawn()));
  }

  /** Removes the error if the course was withdrawn before it was shown. The page closes then, and a retry wouldn't help. */
  protected async withoutRefusal(request: Promise<ApiResult<EducationCourse>>): Promise<ApiResult<EducationCourse>> {
    const reply = await request;
    return this.course || reply.success || isReplyLost(reply) ? reply : { success: true };
  }

  #closeIfWithdrawn(): void {
    const { data, error, isPending } = this.record.getState();
    if (!data && !error && !isPending) this.showItemError({ success: true });
  }

  /** Shows why an item couldn't be loaded. A refusal means that it was withdrawn, and closes the page. */
  protected showItemError(error: ApiResult): void {
    if (isReplyLost(error)) this.showErrorToast(error.msg);
    else if (this.isInFront) this.showToast("内容已失效！", () => this.back());
  }

  override componentDidUpdate(): void {
    this.#updateStatusBar();
  }

  /** Call this when the page scrolls, with the offset in px. */
  protected readonly onHeadScroll = (offset: number): void => {
    this.#titleBar.current?.setScrollOffset(offset);
    this.#isTitleShown = offset >= HALF_SHOWN;
    this.#updateStatusBar();
  };

  /** The colour at the top of the page, which the phone's status bar continues. */
  protected statusBarColour(): string {
    return this.#isTitleShown ? theme.color.primary : "#fff";
  }

  #updateStatusBar(): void {
    const statusBarColor = this.statusBarColour();
    if (statusBarColor !== this.#currentColour) this.props.navigator?.setStyle({ statusBarColor });
    this.#currentColour = statusBarColor;
  }

  protected readonly favour = this.oneAtATime(async () => {
    const { course } = this;
    if (!course) return;
    const { success } = await this.callServer(this.toggleFavour, course, this.signedIn.user);
    if (success) this.record.setData((now) => (now.id === course.id ? withFavourToggled(now) : now));
  });

  protected readonly openFile = ({ filename: title, url: uri }: CourseFile) =>
    this.pushModal(screenName.COMPONENTS_PDF, { title: asString(title), uri });

  protected readonly openShareSheet = () => this.showShareSheet({ shareActions: POSTER_ACTIONS });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const { course } = this;
    const { user } = this.signedIn;
    if (!course) return;
    const options = { target, user, share: this.startShare(), img: this.pictureToShare(course), isFromCenter: this.isFromCenter };
    const { data: card } = await this.callServer(educationCard, course, options);
    if (card?.share.id) this.shareCard(card, target, { "respondent.realm": "TEACH", "respondent.entityId": course.id, title: card.title });
  });

  override onSharePoster(): void {
    const { course } = this;
    if (!course) return;
    const poster = this.pictureOfPoster(course) || buildConfig.pictures.educationDefaultPosterUrl;
    const data = { poster, title: asString(course.title) };
    this.showModal(screenName.EDUCATION_LIST_SHARE_POSTER, { data, course, center: this.isFromCenter });
  }

  override renderHeader(): ReactNode {
    return (
      <div className={styles.titleBar}>
        <FadingHeader ref={this.#titleBar} title={asString(this.knownCourse.title)} onBack={() => this.back()} />
      </div>
    );
  }
}

const withFavourToggled = (course: EducationCourse): EducationCourse => ({
  ...course,
  favored: !course.favored,
  favorCounts: Math.max((asNumber(course.favorCounts) ?? 0) + (course.favored ? -1 : 1), 0),
});
