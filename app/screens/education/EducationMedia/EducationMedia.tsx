import { api, screenName } from "@/common";
import { isSameId } from "@/common/isSameId";
import { NAV_HEIGHT, STATUS_HEIGHT } from "@/common/layout";
import type { User } from "@/common/User";
import type { MediaPlayer } from "@/components/MediaPlayer/MediaPlayer";
import type { ApiResult } from "@/net/call";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { EducationAudio, type ItemPlayback } from "../audio/EducationAudio";
import { EducationPage } from "../parts/EducationPage";
import { FooterView } from "../parts/educationSections";
import { loadItemFromCenter } from "../parts/loadItemFromCenter";
import { AudioView } from "./AudioView";
import { VideoView } from "./VideoView";

export interface EducationMediaDetailParams extends Partial<ItemPlayback> {
  course: EducationCourse;
  /** The items that can be opened with 上一个 and 下一个. */
  courseList?: EducationCourse[];
  /** True if `course.id` is the platform's id, as in the marketing centre. Otherwise, it is the enterprise's id. */
  center?: boolean;
  fromMarketing?: boolean;
  /** The topic that the items belong to. */
  topic?: EducationCourse;
}

interface State {
  /** The index of the item that is shown. */
  currentIndex: number;
  /** True if the item plays without a tap. */
  plays: boolean;
}

/** An audio or video with its texts and files. */
export class EducationMedia extends EducationPage<EducationMediaDetailParams, State> {
  protected override readonly isFromCenter = Boolean(this.props.center || this.props.fromMarketing);
  readonly #courses = this.props.courseList ?? [this.props.course];
  /** The index of the item that is shown or being loaded. */
  #index = this.#courses.findIndex(({ id }) => isSameId(id, this.props.course.id));
  #shownItem?: EducationCourse;
  protected override readonly record = this.requiredQuery(() => this.withoutRefusal(this.#loadItem(this.#courses[this.#index])));
  readonly #audio = this.props.audio ?? new EducationAudio();
  #video: MediaPlayer | null = null;
  #detachAudio = (): void => {};
  #stopObserving = (): void => {};

  constructor(props: EducationMedia["props"]) {
    super(props);
    this.state = { ...this.state, currentIndex: this.#index, plays: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    const { navigator, backContinue } = this.props;
    this.#detachAudio = this.onUnmount(this.#audio.attachPage({ navigator, onEnd: this.#next, backContinue }));
    this.#stopObserving = this.onUnmount(this.record.subscribe(() => this.#onItemLoaded()));
  }

  // Loading items.

  /** Shows a new item when its record has loaded. Reloads of the same record don't interrupt playback. */
  #onItemLoaded(): void {
    const { course } = this;
    if (!course || isSameId(course.id, this.#shownItem?.id)) return;
    const plays = this.#shownItem !== undefined || this.props.autoPlay === true;
    this.#shownItem = course;
    if (course.type === "AUDIO") this.#audio.load(course, plays);
    else this.#audio.clear();
    this.setState({ currentIndex: this.#index, plays });
  }

  async #loadItem(course: EducationCourse | undefined): Promise<ApiResult<EducationCourse>> {
    const { center, course: opened } = this.props;
    if (!course) return { success: true };
    if (center && course.id === opened.id) return loadItemFromCenter(this.signedIn.user.entId, opened);
    return api.investorEducationDetail({ id: course.id, fromMarketing: this.isFromCenter });
  }

  /** Opens the next or the previous item. The current item stays until the new one has loaded. */
  async #step(by: number): Promise<void> {
    const index = this.state.currentIndex + by;
    if (!this.#courses[index]) return;
    this.#audio.pause();
    this.#index = index;
    const { error } = await this.withLoadingView(() => this.record.reload());
    if (!error || this.#index !== index) return;
    this.#index = this.state.currentIndex;
    this.showItemError(error);
  }

  readonly #previous = () => void this.#step(-1);
  readonly #next = () => void this.#step(1);
  readonly #setVideo = (video: MediaPlayer | null) => void (this.#video = video);

  /** If a video is in full screen, only leaves the full screen. */
  override back(): void {
    if (this.#video?.isFullScreen()) return this.#video.lockToPortrait();
    if (!this.isInFront) return;
    this.#stopObserving();
    this.#video?.release();
    this.#detachAudio();
    super.back();
  }

  // Favours and sharing.

  protected override readonly toggleFavour = ({ id: entCourseId, favored }: EducationCourse, { id: faId, entId }: User) =>
    (favored ? api.investorEducationCancelFavor : api.investorEducationFavor)({ entId, faId, entCourseId });

  protected override pictureToShare({ verticalPicUrl, topicInfo, shareDefaultPic }: EducationCourse): string | undefined {
    return verticalPicUrl || this.props.topic?.verticalPicUrl || topicInfo?.verticalPicUrl || shareDefaultPic;
  }

  protected override pictureOfPoster({ poster, verticalPicUrl }: EducationCourse): string | undefined {
    return poster || verticalPicUrl || this.props.topic?.verticalPicUrl;
  }

  /** A video without a ready-made poster gets a composed one. */
  override onSharePoster(): void {
    const { course: data } = this;
    if (data && !data.poster && this.#isVideo) this.showModal(screenName.SHAREPOSTER, { data, type: "MEDIA" });
    else super.onSharePoster();
  }

  readonly #openVisits = () => this.pushModal(screenName.EDUCATION_MEDIA_DETAIL_RECORD, { course: this.knownCourse });

  // Rendering.

  /** An item without a type counts as a video, but only once its record has loaded. */
  get #isVideo(): boolean {
    const { course } = this;
    return course ? course.type !== "AUDIO" : this.props.course.type === "VIDEO";
  }

  /** A video takes the place of the title bar, unless it couldn't be loaded. */
  get #hasTitleBar(): boolean {
    return !this.#isVideo || this.queries.failure !== undefined;
  }

  protected override statusBarColour(): string {
    return this.#hasTitleBar ? super.statusBarColour() : "#000";
  }

  override renderHeaderHeight(): number {
    return STATUS_HEIGHT + (this.#hasTitleBar ? NAV_HEIGHT : 0);
  }

  override renderHeader() {
    return this.#hasTitleBar ? super.renderHeader() : null;
  }

  override renderBody() {
    const { topic, navigator } = this.props;
    const { currentIndex, plays } = this.state;
    const common = { course: this.knownCourse, isLoading: !this.course, onOpenFile: this.openFile };
    if (this.#isVideo)
      return (
        <VideoView {...common} ref={this.#setVideo} navigator={navigator} autoPlay={plays} onEnd={this.#next} onBack={() => this.back()} />
      );
    if (this.knownCourse.type !== "AUDIO") return null;
    return (
      <AudioView
        {...common}
        topic={topic}
        audio={this.#audio}
        previous={currentIndex > 0 ? this.#previous : undefined}
        next={currentIndex < this.#courses.length - 1 ? this.#next : undefined}
        onScroll={this.onHeadScroll}
      />
    );
  }

  override renderModal() {
    const { course } = this;
    return (
      course && (
        <FooterView course={course} onPressRecord={this.#openVisits} onPressFavour={this.favour} onPressShare={this.openShareSheet} />
      )
    );
  }
}
