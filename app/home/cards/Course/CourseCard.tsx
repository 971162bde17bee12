import { api, asArray } from "@/common";
import { courseTarget } from "@/links/courseTarget";
import type { Course } from "@/net/records/Course";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { mapReply } from "../../engine/mapReply";
import { useCardLists } from "../../engine/useCardLists";
import { CardTabs } from "../parts/CardTabs";
import { tabTitle } from "../parts/tabTitle";
import { CourseGrid } from "./CourseGrid";

const firstOf = (courses: readonly Course[] | undefined) => asArray(courses).slice(0, 4);

const shelves = [
  { key: "HOT_COURSE", title: "热门课程", load: async () => mapReply(await api.getHotCourse({}), firstOf) },
  { key: "LATEST_COURSE", title: "最新上架", load: async () => mapReply(await api.getLatestCourse({}), firstOf) },
];
const loaders = shelves.map(({ load }) => load);

/** The height of two rows of courses. Each course has a picture and 68 px of text below it. */
const HEIGHT = "calc(88px + 2 * (68px + (100cqw - 69px) / 2 * 9 / 16) + 16px)";

/** The most popular courses of the college, and the newest ones. */
export const CourseCard: CardFactory = (config, { openTarget }) => {
  const openCourse = (course: Course) => openTarget(courseTarget(course));

  return function Courses({ ref }) {
    const { lists, isPending } = useCardLists(ref, loaders);
    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    const tabs = shelves.map(({ key, title }, index) => {
      const courses = lists[index]!;
      return {
        key,
        title: tabTitle(config, key, title),
        content: courses.length > 0 && <CourseGrid courses={courses} onPress={openCourse} />,
      };
    });
    return <CardTabs tabs={tabs} />;
  };
};
