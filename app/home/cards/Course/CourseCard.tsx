import { api } from "@/common";
import { courseTarget } from "@/links/courseTarget";
import type { Course } from "@/net/records/Course";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlace } from "../../engine/CardPlace";
import { useCardData } from "../../engine/useCardData";
import { CardTabs } from "../parts/CardTabs";
import { recordsOf, together } from "../parts/recordsOf";
import { tabTitle } from "../parts/tabTitle";
import { CourseGrid } from "./CourseGrid";

const lists = [
  { key: "HOT_COURSE", title: "热门课程", ask: () => api.getHotCourse({}) },
  { key: "LATEST_COURSE", title: "最新上架", ask: () => api.getLatestCourse({}) },
];

/** Two rows of courses, each a picture above 68px of text. */
const HEIGHT = "calc(88px + 2 * (68px + (100cqw - 69px) / 2 * 9 / 16) + 16px)";

/** The college's courses that most have learnt from, and its newest. */
export const CourseCard: CardFactory = (config, { follow }) => {
  const load = async () => together(await Promise.all(lists.map(async ({ ask }) => recordsOf(await ask(), 4))));
  const openCourse = (course: Course) => follow(courseTarget(course));

  return function Courses({ ref }) {
    const { data, isPending } = useCardData(ref, load, (_, found) => found);
    if (isPending) return <CardPlace height={HEIGHT} />;
    const tabs = lists.map(({ key, title }, index) => {
      const courses = data?.[index] ?? [];
      return {
        key,
        title: tabTitle(config, key, title),
        content: courses.length > 0 && <CourseGrid courses={courses} onPress={openCourse} />,
      };
    });
    return <CardTabs tabs={tabs} />;
  };
};
