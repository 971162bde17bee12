import { enumType, screenName } from "@/common";
import { productTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { SignedIn } from "@/net/links";
import type { Course } from "@/net/records/Course";
import type { ResultKind, Results } from "./Results";

const { service, education, liveshow, activity, customer, news, study } = enumType.globalSearchType;
const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

type Target<Result> = (result: Result, context: SignedIn) => ScreenToOpen | undefined;

const player: Target<Course> = (course, context) => screenToOpen(screenName.COLLEGE_VIDEO_DETAIL, { title: "", course, context });

const courseTargets: Readonly<Record<number, Target<Course>>> = {
  [GRAPHIC_CONTENT]: (course, context) => screenToOpen(screenName.COLLEGE_PLAIN_DETAIL, { course, context }),
  [VIDEO_CONTENT]: player,
  [AUDIO_CONTENT]: player,
  [TOPIC_CONTENT]: (course, context) => screenToOpen(screenName.COLLEGE_TOPIC_DETAIL, { course, context }),
};

/** The screen that a result opens; nothing for a course of an unknown type. */
export const resultTargets: { readonly [Kind in ResultKind]: Target<Results[Kind]> } = {
  [service]: productTarget,
  [education]: (course) =>
    screenToOpen(course.type === "TOPIC" ? screenName.EDUCATION_TOPIC_DETAIL : screenName.EDUCATION_MEDIA_DETAIL, { course }),
  [liveshow]: ({ id }) => screenToOpen(screenName.LIVE_SHOW_DETAIL, { id }),
  [activity]: (found, context) => screenToOpen(screenName.DISCOVERY_ACTIVITY_DETAIL, { activity: found, context }),
  [customer]: (investor, { user, token }) => screenToOpen(screenName.INVESTOR_DETAIL, { title: "客户信息", investor, user, token }),
  [news]: ({ id: value }, { user }) => screenToOpen(screenName.DISCOVERY_CONTENT_DETAIL, { title: "", param: { value }, user }),
  [study]: (course, context) => courseTargets[course.type]?.(course, context),
  disclosure: (disclosure) => screenToOpen(screenName.STUDIO_DISCLOSURE_SUB_LIST, { disclosure }),
};
