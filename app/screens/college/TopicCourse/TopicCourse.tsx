import { createRef } from "react";
import { api, asArray, screenName, theme } from "@/common";
import type { ParallaxScrollTabViewHandle } from "@/components/ParallaxScrollTabView/ParallaxScrollTabView";
import { type CourseRef, topicCourseTarget } from "@/links/courseTarget";
import type { Course } from "@/net/records/Course";
import type { FadingHeaderHandle } from "@/screen/FadingHeader/FadingHeader";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FadingHeader, ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import { recordVisit } from "../course/recordVisit";
import { withLike } from "../course/withLike";
import { AttachmentView } from "../parts/AttachmentView";
import { SummaryView } from "../parts/SummaryView";
import { CatalogueRow } from "./CatalogueRow";
import { TopicHead } from "./TopicHead";

export interface TopicCourseParams {
  course: CourseRef;
}

/** The height of the header that fades in when the page is scrolled. */
const BAR_HEIGHT = 50;

/** A topic: several courses with a common introduction. */
export class TopicCourse extends Screen<TopicCourseParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showHeader: false };

  readonly #openedAt = Date.now();
  readonly #fadingHeader = createRef<FadingHeaderHandle>();
  readonly #tabs = createRef<ParallaxScrollTabViewHandle>();
  readonly #course = this.requiredQuery(() => api.getCourseDetail({ value: this.props.course.id }));
  #hasOpenedCatalogue = false;

  /** Opens the catalogue first, although it is the last tab. */
  override componentDidUpdate(): void {
    const { data: course } = this.#course;
    if (!course || this.#hasOpenedCatalogue) return;
    this.#hasOpenedCatalogue = true;
    this.#tabs.current?.goToPage(isIntroduced(course) ? 1 : 0);
  }

  readonly #like = this.oneAtATime(async () => {
    const { data: course } = this.#course;
    if (!course) return;
    const { success } = await this.callServer(api.fabulous, { value: course.id });
    if (success) this.#course.setData(withLike);
  });

  readonly #choosePartsToSave = () => {
    const { data: course } = this.#course;
    if (course) this.showModal(screenName.COLLEGE_OFFLINE_SELECT, { course });
  };

  override back(): void {
    const { data: course } = this.#course;
    if (this.isInFront) {
      void recordVisit(course && { token: this.token, courseId: course.id, visitStartTime: this.#openedAt });
    }
    super.back();
  }

  override renderHeader() {
    return null;
  }

  override renderModal() {
    return <FadingHeader ref={this.#fadingHeader} title={this.getTitle()} onBack={() => this.back()} />;
  }

  override renderBody() {
    const { data: course } = this.#course;
    const { title, ...known } = this.props.course;
    // Until the topic has loaded, its head shows what the previous screen has passed.
    const head = course ?? (title ? { enableCache: true, ...known, title } : undefined);
    const members = asArray(course?.topicCourses);
    const hasIntroduction = course && isIntroduced(course);
    return (
      <ParallaxScrollTabView
        ref={this.#tabs}
        renderHeaderItem={
          <TopicHead course={head} hasLoaded={course !== undefined} onLike={() => void this.#like()} onSave={this.#choosePartsToSave} />
        }
        headerStopTop={BAR_HEIGHT}
        tabBarStyle={tabBar}
        tabActivityTextStyle={activeTab}
        tabUnderlineStyle={hasIntroduction ? underline : noUnderline}
        onParallaxScroll={(offset) => this.#fadingHeader.current?.setScrollOffset(offset)}
      >
        {hasIntroduction && (
          <TabPage key="introduction" tabLabel="课程介绍">
            <SummaryView data={course} />
            <AttachmentView data={course} onPress={(file) => this.pushModal(screenName.COMPONENTS_PDF, file)} />
          </TabPage>
        )}
        {course && (
          <TabPage key="catalogue" tabLabel={`目录(共${members.length}讲)`}>
            {members.map((member, index) => (
              <CatalogueRow key={index} item={member} onPress={() => this.openTarget(topicCourseTarget(member))} />
            ))}
          </TabPage>
        )}
      </ParallaxScrollTabView>
    );
  }
}

const isIntroduced = ({ content, pdfs }: Course) => Boolean(content) || asArray(pdfs).length > 0;

const tabBar = { height: 45 };
const activeTab = { color: theme.color.title };
const underline = { width: 28, height: 2 };
/** A single tab isn't underlined. */
const noUnderline = { backgroundColor: "transparent" };
