import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { courseKindOf } from "@/cards/courseKinds";
import { api, GlobalNotification, theme } from "@/common";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { ParallaxCardFactory } from "@/home/engine/CardFactory";
import { useCardData } from "@/home/engine/useCardData";
import type { Course } from "@/net/records/Course";
import { ParallaxScrollTabView } from "@/uiKit";
import { CourseList } from "./CourseList";
import { CoursesByPart } from "./CoursesByPart";

/** A reply without a list says as little as none. */
async function getCategories() {
  const { success, data } = await api.selectCategorySchool();
  return { success: success && Array.isArray(data), data: data?.filter(Boolean) };
}

/** The college's courses, a tab for each category, below the page's other cards. */
export const TrainCard: ParallaxCardFactory = (_, page) => {
  const openCourse = (course: Course) => page.open(courseKindOf(course.type)?.link, { course });

  return function Train({ ref, children, refreshControl }) {
    const { data: categories = [], refresh: loadCategories } = useCardData(undefined, getCategories);
    const lists = useRef(new Set<ParallaxListHandle>());
    const takeList = (list: ParallaxListHandle | null) => {
      if (!list) return undefined;
      lists.current.add(list);
      return () => void lists.current.delete(list);
    };

    const refresh = async () => {
      await loadCategories();
      for (const list of lists.current) list.renew();
    };
    useImperativeHandle(ref, () => ({ refresh }));
    // Whoever leaves a course has been counted among its readers.
    const returned = useEffectEvent(() => void refresh());
    useEffect(() => GlobalNotification.addCollegeHomeListener(() => returned()), []);

    return (
      <ParallaxScrollTabView
        renderHeaderItem={<>{children}</>}
        refreshControl={refreshControl}
        tabBarStyle={tabBar}
        tabActivityTextStyle={activeTab}
        tabUnderlineStyle={underline}
        childContainerStyle={tabPage}
      >
        {categories.map((category) => {
          const Courses = category.subCategorys?.length ? CoursesByPart : CourseList;
          return <Courses key={category.id} ref={takeList} tabLabel={category.name} shelf={category} onPress={openCourse} />;
        })}
      </ParallaxScrollTabView>
    );
  };
};

const tabBar = { height: 40, justifyContent: "flex-start" };
const activeTab = { color: theme.color.title, fontSize: 20 };
const underline = { width: 28, height: 2, backgroundColor: theme.color.primary };
const tabPage = { background: "#fff" };
