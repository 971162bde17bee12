import { createRef, type ReactNode } from "react";
import { educationCard } from "@/cards/sharing/educationCard";
import { screenName, textOf, theme, untrusted } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { User } from "@/common/User";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { ApiResult } from "@/net/call";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { FadingHeaderHandle } from "@/screen/FadingHeader/FadingHeader";
import { FadingHeader, POSTER_ACTIONS, Screen } from "@/uiKit";
import type { CourseFile } from "./educationSections";
import styles from "./EducationPage.module.css";

interface PageState {
  /** The whole record, once it has come. */
  course?: EducationCourse;
}

/** The offset from which on the title bar has more of its own colour than of the page's. */
const HALF_SHOWN = 100;

/** What the pages of a topic and of a single item have in common: a title that fades in, and what can be done with the record. */
export abstract class EducationPage<Params extends { course: EducationCourse }, State = {}> extends Screen<Params, State & PageState> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly frame = { scrollEnabled: false, showFooter: true };

  readonly #titleBar = createRef<FadingHeaderHandle>();
  #isTitleShown = false;
  #colourAtTop = "#fff";

  /** Whether it was offered by the marketing centre, which customers' pages want to know. */
  protected abstract readonly isFromCenter: boolean;
  protected abstract pictureToShare(course: EducationCourse): string | undefined;
  protected abstract pictureOfPoster(course: EducationCourse): string | undefined;
  /** Marks the item for the adviser, or takes that back. */
  protected abstract readonly turnFavour: (course: EducationCourse, adviser: User) => Promise<ApiResult>;

  /** What is known: at first only what the opener has. */
  protected get known(): EducationCourse {
    return this.state.course ?? this.props.course;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.#colourTop();
  }

  override componentDidUpdate(): void {
    this.#colourTop();
  }

  /** The head has scrolled this far away. */
  protected readonly followHead = (offset: number): void => {
    this.#titleBar.current?.follow(offset);
    this.#isTitleShown = offset >= HALF_SHOWN;
    this.#colourTop();
  };

  /** The colour that the screen has at its top goes on beside the phone's notch. */
  protected colourAtTop(): string {
    return this.#isTitleShown ? theme.color.primary : "#fff";
  }

  #colourTop(): void {
    const statusBarColor = this.colourAtTop();
    if (statusBarColor !== this.#colourAtTop) this.props.navigator?.setStyle({ statusBarColor });
    this.#colourAtTop = statusBarColor;
  }

  protected changeCourse(change: (course: EducationCourse) => Partial<EducationCourse>): void {
    this.setState(({ course }) => (course ? { course: { ...course, ...change(course) } } : null) as Pick<State & PageState, "course">);
  }

  protected readonly favour = this.oneAtATime(async () => {
    const { course } = this.state;
    if (!course) return;
    const { success } = await this.askServer(this.turnFavour, course, this.signedIn.user);
    if (success) this.changeCourse((now) => (now.id === course.id ? withFavourTurned(now) : now));
  });

  protected readonly openFile = ({ filename: title, url: uri }: CourseFile) =>
    this.pushModal(screenName.COMPONENTS_PDF, { title: textOf(title), uri });

  protected readonly offerShare = () => this.showShareSheet({ shareActions: POSTER_ACTIONS });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const { course } = this.state;
    const { user } = this.signedIn;
    if (!course) return;
    const wish = { target, user, share: this.startShare(), img: this.pictureToShare(course), isFromCenter: this.isFromCenter };
    const { data: card } = await this.askServer(educationCard, course, wish);
    if (card?.share.id) this.shareCard(card, target, { "respondent.realm": "TEACH", "respondent.entityId": course.id, title: card.title });
  });

  override onSharePoster(): void {
    const { course } = this.state;
    if (!course) return;
    const poster = this.pictureOfPoster(course) || buildConfig.pictures.educationDefaultPosterUrl;
    const data = { poster, title: textOf(course.title) };
    this.showModal(screenName.EDUCATION_LIST_SHARE_POSTER, { data, course, center: this.isFromCenter });
  }

  override renderHeader(): ReactNode {
    return (
      <div className={styles.titleBar}>
        <FadingHeader ref={this.#titleBar} title={textOf(this.known.title)} onBack={() => this.back()} />
      </div>
    );
  }
}

const withFavourTurned = ({ favored, favorCounts }: EducationCourse) => ({
  favored: !favored,
  favorCounts: Math.max((untrusted.number(favorCounts) ?? 0) + (favored ? -1 : 1), 0),
});
