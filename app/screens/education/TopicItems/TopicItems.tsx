/*
 * Lists the items of a topic that the opener has already loaded, so the screen makes no request
 * and can't be refreshed. A tap opens a page that depends on the item's type.
 */
import { asArray, screenName } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { EducationItemRow } from "./EducationItemRow";

export interface TopicItemsParams {
  /** The loaded topic, with its items. */
  course: EducationCourse;
  fromMarketing?: boolean;
}

export class TopicItems extends Screen<TopicItemsParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * Read once when the screen is created, so later changes of the props don't reach the list.
   */
  readonly #items = this.props.course.entCourseVos && asArray(this.props.course.entCourseVos);

  readonly #open = (course: EducationCourse): void => {
    // A topic can contain further topics, which have a page of their own.
    if (course.type === "TOPIC") return this.pushModal(screenName.EDUCATION_TOPIC_DETAIL, { course });
    const { fromMarketing } = this.props;
    this.pushModal(screenName.EDUCATION_MEDIA_DETAIL, { course, courseList: [course], fromMarketing });
  };

  override renderBody() {
    return (
      <FlatList
        mock
        canRefresh={false}
        data={this.#items}
        renderItem={({ item }) => <EducationItemRow data={item} onPress={this.#open} />}
        empty={{ title: "暂无投教" }}
      />
    );
  }
}
