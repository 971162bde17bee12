import { image } from "@/common";
import { topicCourseTarget } from "@/links/courseTarget";
import type { TopicCourse } from "@/net/records/Course";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Course, FlatList, Screen } from "@/uiKit";

export interface TopicCoursesParams {
  data: TopicCourse[];
}

/** A topic's courses as a plain list. */
export class TopicCourses extends Screen<TopicCoursesParams> {
  static override readonly screenOptions: ScreenOptions = { title: "专题课程", scrollEnabled: false };

  override renderBody() {
    return (
      <FlatList
        mock
        data={this.props.data}
        renderItem={({ item }) => <Course type="topic" data={item} onPress={() => this.openTarget(topicCourseTarget(item))} />}
        empty={{ source: image.blank.course, title: "暂无课程" }}
      />
    );
  }
}
