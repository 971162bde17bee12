import { useEffect, useEffectEvent, useImperativeHandle, useState } from "react";
import { api, GlobalNotification, listOf, theme } from "@/common";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import { courseTarget } from "@/links/courseTarget";
import type { Course } from "@/net/records/Course";
import { ParallaxScrollTabView } from "@/uiKit";
import type { ParallaxCardFactory } from "../../engine/CardFactory";
import { Gathered } from "../../engine/Gathered";
import { useCardData } from "../../engine/useCardData";
import { CourseList } from "./CourseList";
import { CoursesByPart } from "./CoursesByPart";

/** A reply without a list says as little as none. */
async function getCategories() {
  const { success, data } = await api.selectCategorySchool();
  return { success: success && Array.isArray(data), data: listOf(data) };
}

/** The college's courses, a tab for each category, below the page's other cards. */
export const TrainCard: ParallaxCardFactory = (_, page) => {
  const openCourse = (course: Course) => page.follow(courseTarget(course));

  return function Train({ ref, children, refreshControl }) {
    const { data: categories = [], refresh: loadCategories } = useCardData(undefined, getCategories);
    const [lists] = useState(() => new Gathered<ParallaxListHandle>());

    const refresh = async () => {
      await loadCategories();
      for (const list of lists.all) list.renew();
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
          return <Courses key={category.id} ref={lists.take} tabLabel={category.name} shelf={category} onPress={openCourse} />;
        })}
      </ParallaxScrollTabView>
    );
  };
};

const tabBar = { height: 40, justifyContent: "flex-start" };
const activeTab = { color: theme.color.title, fontSize: 20 };
const underline = { width: 28, height: 2 };
const tabPage = { background: "#fff" };
