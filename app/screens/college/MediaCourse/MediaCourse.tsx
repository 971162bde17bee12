import { api, callOnceInInterval, enumType, screenName } from "@/common";
import { LatestRequest } from "@/common/LatestRequest";
import type { CourseRef } from "@/links/courseTarget";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import type { Query } from "@/net/Query";
import type { Course } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { checkConnectionStatus, downloadCourse } from "@/storage/downloads/downloadManager";
import { isRunning, status } from "@/storage/downloads/status";
import { FadingHeader, HSpaceing, MediaPlayer, Screen } from "@/uiKit";
import { CourseVisitTracker } from "../course/CourseVisitTracker";
import { fallbackCourse } from "../course/fallbackCourse";
import { type Recording, findRecording } from "../course/findRecording";
import { startPosition, type Lesson, lessonsOf, lessonToOpen, neighboursOf } from "../course/lessons";
import { AttachmentView } from "../parts/AttachmentView";
import { CourseTitle } from "../parts/CourseTitle";
import { DescriptionView } from "../parts/DescriptionView";
import { SummaryView } from "../parts/SummaryView";
import { LessonSheet } from "./LessonSheet";
import styles from "./MediaCourse.module.css";

export interface MediaCourseParams {
  course: CourseRef;
}

interface State {
  /** The chosen lesson. If it is missing, the first lesson plays. */
  lessonId?: Id;
  /** The recording to play. Missing until the phone has been searched for a downloaded copy. */
  recording?: Recording;
  hasLiked?: boolean;
  isChoosing?: boolean;
}

/** A video or audio course: one recording, or lessons that play one after the other. */
export class MediaCourse extends Screen<MediaCourseParams, State> {
  static override navigatorStyle = { statusBarColor: "#000", statusBarTextColorScheme: "light" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showHeader: false };

  #player: MediaPlayer | null = null;
  readonly #setPlayer = (player: MediaPlayer | null): void => void (this.#player = player);
  readonly #recordingRequest = new LatestRequest();
  readonly #visitTracker = new CourseVisitTracker();
  #cancelRecheck = (): void => {};
  readonly #course: Query<ApiResult<Course>> = this.requiredQuery(() => this.#load());
  /** The platform's pending reply, while the phone's copy of the course is shown. */
  #lateReply?: Promise<ApiResult<Course>>;

  constructor(props: MediaCourse["props"]) {
    super(props);
    this.state = { ...this.state, lessonId: props.course.relationId };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(this.#course.subscribe(() => this.#show()));
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    if (event.id !== "didAppear") return;
    this.#player?.resume();
    void this.#findRecording();
  }

  /** Returns the phone's copy of the course first if the platform is slow. The copy never replaces a course that has loaded. */
  async #load(): Promise<ApiResult<Course>> {
    const { course } = this.props;
    const reply = this.#lateReply ?? api.getCourseDetail({ value: course.id });
    this.#lateReply = undefined;
    const data = this.#course.data ? undefined : await fallbackCourse(course, reply);
    if (!data) return reply;
    this.#lateReply = reply;
    return { success: true, data };
  }

  #show(): void {
    // Replaces the phone's copy when the platform's reply arrives. If the reply is lost, the query sends another request later.
    if (this.#lateReply) void this.#course.reload();
    if (!this.state.recording) void this.#findRecording();
  }

  /** The course and its current lesson. A course with a single file has no lessons. */
  get #playing(): { course?: Course; lessons: Lesson[]; lesson?: Lesson } {
    const { data: course } = this.#course;
    const lessons = course ? lessonsOf(course) : [];
    return { course, lessons, lesson: lessonToOpen(lessons, this.state.lessonId) };
  }

  /** Plays a lesson. If several lessons are chosen quickly, only the last one plays. */
  readonly #play = (lesson: Lesson): void => {
    if (this.state.recording && lesson.classUrl === this.#playing.lesson?.classUrl) return;
    this.#player?.release();
    // A recording that is found late would bring the previous lesson back.
    this.#recordingRequest.cancel();
    this.setState({ lessonId: lesson.id, recording: undefined }, this.#findRecording);
  };

  /** Finds the recording. While it is being downloaded, perhaps by another screen, checks the progress every second. */
  readonly #findRecording = async (): Promise<void> => {
    const { course, lesson } = this.#playing;
    const recording = course && (await this.#recordingRequest.run(() => findRecording(course, lesson)));
    if (!recording) return;
    // Stores the lesson's id. Otherwise, another lesson would play if the platform's reply adds one before it.
    this.setState({ recording, lessonId: lesson?.id });
    this.#cancelRecheck();
    if (isRunning(recording.downloadStatus)) this.#cancelRecheck = this.later(1000, this.#findRecording);
  };

  readonly #save = async (): Promise<void> => {
    const { data: course } = this.#course;
    if (!course) return;
    if (Number(course.isMuti)) return this.showModal(screenName.COLLEGE_OFFLINE_SELECT, { course });
    // The adviser may press the button before the recording has been found.
    const recording = this.state.recording ?? (await findRecording(course));
    if (isRunning(recording.downloadStatus)) return this.pushModal(screenName.COLLEGE_OFFLINE);
    if (recording.downloadStatus === status.done || !(await checkConnectionStatus())) return;
    this.setState({ recording: { ...recording, downloadStatus: status.start } });
    void downloadCourse(course).then(this.#findRecording);
    this.#cancelRecheck = this.later(1000, this.#findRecording);
  };

  readonly #like = this.oneAtATime(async () => {
    const { success } = await this.callServer(api.fabulous, { value: this.#course.data!.id });
    if (success) this.setState({ hasLiked: true });
  });

  readonly #onPlaybackStart = (): void => this.#visitTracker.onPlaybackStart(this.#playing.lesson?.id ?? this.#course.data!.id);

  /** If a video is in full screen, only leaves the full screen. */
  override back(): void {
    if (this.#player?.isFullScreen()) return this.#player.lockToPortrait();
    if (!this.isInFront) return;
    const { course, lesson } = this.#playing;
    void this.#visitTracker.end(this.token, course, lesson, this.#player?.mediaInfo().playInfo);
    this.#player?.shutdown();
    super.back();
  }

  readonly #openLessons = () => this.setState({ isChoosing: true });
  readonly #closeLessons = () => this.setState({ isChoosing: false });

  override renderHeader() {
    return null;
  }

  override renderModal() {
    return <FadingHeader title={this.#course.data?.title ?? this.props.course.title} onBack={() => this.back()} />;
  }

  #renderPlayer() {
    const { recording } = this.state;
    const { course, lessons, lesson } = this.#playing;
    const { type, pictureUrl, appPictureUrl } = course ?? this.props.course;
    const { previous, next } = neighboursOf(lesson, lessons);
    return (
      <MediaPlayer
        ref={this.#setPlayer}
        navigator={this.props.navigator}
        type={Number(type) === enumType.collegeType.AUDIO_CONTENT ? "AUDIO" : "VIDEO"}
        url={recording?.url}
        originalUrl={recording?.originalUrl}
        avatar={appPictureUrl || pictureUrl}
        lastDuration={startPosition(lesson, this.props.course)}
        canPrevious={Boolean(previous)}
        canNext={Boolean(next)}
        previous={() => previous && this.#play(previous)}
        next={() => next && this.#play(next)}
        onLoad={this.#onPlaybackStart}
        onPlayEnd={() => next && this.#play(next)}
      />
    );
  }

  override renderBody() {
    const { recording, hasLiked, isChoosing = false } = this.state;
    const { course, lessons, lesson } = this.#playing;
    const liked = hasLiked && { isFabulous: 1, fabulousNum: "已赞" };
    return (
      <>
        {this.#renderPlayer()}
        <div className={styles.below}>
          {course ? (
            <div className={styles.page}>
              <DescriptionView
                data={{ ...course, ...liked, downloadStatus: recording?.downloadStatus, progress: recording?.progress }}
                playingAVName={lesson?.className}
                totalAVCount={lessons.length}
                onFavour={() => void this.#like()}
                onDownload={() => callOnceInInterval(this.#save)}
                onSelectClass={this.#openLessons}
              />
              {HSpaceing}
              <SummaryView data={course} moduleTitle="介绍" />
              {HSpaceing}
              <AttachmentView data={course} onPress={(file) => this.pushModal(screenName.COMPONENTS_PDF, file)} />
            </div>
          ) : (
            <CourseTitle title={this.props.course.title} />
          )}
          <LessonSheet
            sections={course?.sections}
            lessons={lessons}
            playing={lesson}
            isOpen={isChoosing}
            onChoose={this.#play}
            onClose={this.#closeLessons}
          />
        </div>
      </>
    );
  }
}
