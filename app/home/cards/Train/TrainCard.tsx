/*
 * Builds the page card that shows the college's courses in tabs. The categories arrive through
 * useCardData and become one tab each, while every tab's list registers a handle in a shared
 * RefCollection, so that one refresh reaches the lists as well as the categories. A press on a
 * course ends in openCourse, which gives the page a link target.
 */
import { useEffect, useImperativeHandle, useState } from "react";
import { api, GlobalNotification, asArray, theme } from "@/common";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import { courseTarget } from "@/links/courseTarget";
import { invalidate } from "@/net/liveData";
import type { Course } from "@/net/records/Course";
import { ParallaxScrollTabView } from "@/uiKit";
import type { ParallaxCardFactory } from "../../engine/CardFactory";
import { mapReply } from "../../engine/mapReply";
import { RefCollection } from "../../engine/RefCollection";
import { useCardData } from "../../engine/useCardData";
import { CourseList } from "./CourseList";
import { CoursesByPart } from "./CoursesByPart";

/**
 * Data that isn't an array is mapped to undefined rather than to an empty list.
 */
const loadCategories = async () =>
  mapReply(await api.selectCategorySchool(), (categories) => (Array.isArray(categories) ? asArray(categories) : undefined));

/** The college's courses. The card has a tab for each category, and is below the page's other cards. */
export const TrainCard: ParallaxCardFactory = (_, page) => {
  const openCourse = (course: Course) => page.openTarget(courseTarget(course));

  return function Train({ ref, children, refreshControl }) {
    // The hook gets no ref here, because the handle below has to refresh the lists too, not only
    // the categories.
    const { data: categories = [], refresh: reloadCategories } = useCardData(undefined, loadCategories);
    const [lists] = useState(() => new RefCollection<ParallaxListHandle>());

    const refresh = async () => {
      // Nothing waits for the lists: the returned promise settles once the categories have been
      // reloaded.
      for (const list of lists.all) list.revalidate();
      await reloadCategories();
    };
    useImperativeHandle(ref, () => ({ refresh }));
    // The adviser may just have opened a course, which changes its number of readers.
    useEffect(() => GlobalNotification.addCollegeHomeListener(() => invalidate("selectCategorySchool", "getSchoolList")), []);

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
          // A missing or an empty list of parts both give a falsy length, so such a category gets
          // the plain list.
          const Courses = category.subCategorys?.length ? CoursesByPart : CourseList;
          return <Courses key={category.id} ref={lists.addRef} tabLabel={category.name} shelf={category} onPress={openCourse} />;
        })}
      </ParallaxScrollTabView>
    );
  };
};

const tabBar = { height: 40, justifyContent: "flex-start" };
const activeTab = { color: theme.color.title, fontSize: 20 };
const underline = { width: 28, height: 2 };
const tabPage = { background: "#fff" };
