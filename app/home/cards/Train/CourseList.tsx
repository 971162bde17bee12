import type { Ref } from "react";
import { api } from "@/common";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { Course } from "@/net/records/Course";
import { ParallaxList } from "@/uiKit";
import { type CourseShelf, courseQuery } from "./courseQuery";
import { CourseRow } from "./CourseRow";

export interface CoursesProps {
  ref?: Ref<ParallaxListHandle | null>;
  shelf: CourseShelf;
  /** The tab's text, which the tab view reads. */
  tabLabel?: string;
  /** The height of the content above the tabs. The tab view sets it. */
  headerHeight?: number;
  onPress: (course: Course) => void;
}

export const CourseList = ({ ref, shelf, headerHeight, onPress }: CoursesProps) => (
  <ParallaxList
    ref={ref}
    api={api.getSchoolList}
    param={courseQuery(shelf)}
    pageNo={1}
    headerHeight={headerHeight}
    empty={{ title: "暂无课程" }}
    renderItem={(course) => course && <CourseRow course={course} onPress={() => onPress(course)} />}
  />
);
