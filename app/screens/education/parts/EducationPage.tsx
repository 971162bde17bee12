import { createRef, type ReactNode } from "react";
import { educationCard } from "@/cards/sharing/educationCard";
import { screenName, asString, theme, safeParse } from "@/common";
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

/** The offset from which on the title bar has more of its own colour than of the page's. */
const HALF_SHOWN = 100;

/** What the pages of a topic and of a single item have in common: a title that fades in, and what can be done with the record. */
export abstract class EducationPage<Params extends { course: EducationCourse }, State = {}> extends Screen<Params, State> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly frame: ScreenOptions = { scrollEnabled: false, showFooter: true };

  readonly #titleBar = createRef<FadingHeaderHandle>();
  #isTitleShown = false;
  #colourAtTop = "#fff";

  /** The whole record of what the page shows. */
  protected abstract readonly record: Query<ApiResult<EducationCourse>>;
  /** Whether it was offered by the marketing centre, which customers' pages want to know. */
  protected abstract readonly isFromCenter: boolean;
  protected abstract pictureToShare(course: EducationCourse): string | undefined;
  protected abstract pictureOfPoster(course: EducationCourse): string | undefined;
  /** Marks the item for the adviser, or takes that back. */
  protected abstract readonly toggleFavour: (course: EducationCourse, adviser: User) => Promise<ApiResult>;

  protected get course(): EducationCourse | undefined {
    return this.record.data;
  }

  /** What is known: at first only what the opener has. */
  protected get knownCourse(): EducationCourse {
    return this.course ?? this.props.course;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.#colourTop();
    this.onUnmount(this.record.subscribe(() => this.#closeIfWithdrawn()));
  }

  #closeIfWithdrawn(): void {
    const { data, error = { success: true }, isPending } = this.record.getState();
    if (!data && !isPending && !isReplyLost(error)) this.showItemError(error);
  }

  /** Shows why an item couldn't be loaded. A refusal means that it was withdrawn, and closes the page. */
  protected showItemError(error: ApiResult): void {
    if (isReplyLost(error)) this.showLoadError(error.msg);
    else if (this.isInFront) this.showToast("内容已失效！", () => this.back());
  }

  override componentDidUpdate(): void {
    this.#colourTop();
  }

  /** The head has scrolled this far away. */
  protected readonly onHeadScroll = (offset: number): void => {
    this.#titleBar.current?.setScrollOffset(offset);
    this.#isTitleShown = offset >= HALF_SHOWN;
    this.#colourTop();
  };

  /** The colour that the screen has at its top goes on beside the phone's notch. */
  protected statusBarColour(): string {
    return this.#isTitleShown ? theme.color.primary : "#fff";
  }

  #colourTop(): void {
    const statusBarColor = this.statusBarColour();
    if (statusBarColor !== this.#colourAtTop) this.props.navigator?.setStyle({ statusBarColor });
    this.#colourAtTop = statusBarColor;
  }

  protected readonly favour = this.oneAtATime(async () => {
    const { course } = this;
    if (!course) return;
    const { success } = await this.callServer(this.toggleFavour, course, this.signedIn.user);
    if (success) this.record.setData((now) => (now.id === course.id ? withFavourTurned(now) : now));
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
    const wish = { target, user, share: this.startShare(), img: this.pictureToShare(course), isFromCenter: this.isFromCenter };
    const { data: card } = await this.callServer(educationCard, course, wish);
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

const withFavourTurned = (course: EducationCourse): EducationCourse => ({
  ...course,
  favored: !course.favored,
  favorCounts: Math.max((safeParse.number(course.favorCounts) ?? 0) + (course.favored ? -1 : 1), 0),
});
