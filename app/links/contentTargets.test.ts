/*
 * Tests the functions that choose a screen for a piece of content from its id and type. The inputs
 * imitate external data, with numbers as text, missing fields and unknown types. Content that
 * can't be opened gives undefined instead of a screen.
 */
import { expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import { sourceType } from "@/net/records/sourceType";
import { adviser } from "@tests/support/screens";
import { activityTarget } from "./activityTarget";
import { articleTarget } from "./articleTarget";
import { courseTarget, topicCourseTarget, watchedCourseTarget } from "./courseTarget";
import { educationTarget } from "./educationTarget";
import { liveShowTarget } from "./liveShowTarget";

const user = { ...adviser, id: 7 };
const context = { user, token: "t" };

it("treats a course without a type as a video, and accepts types as texts", () => {
  // The type may be text or a number. The unknown type 9 gives no screen, while a missing type
  // means a video.
  const screens = [undefined, "1", "4", 9].map((type) => courseTarget({ id: 5, type })?.screen);
  expect(screens).toEqual([screenName.COLLEGE_VIDEO_DETAIL, screenName.COLLEGE_PLAIN_DETAIL, screenName.COLLEGE_TOPIC_DETAIL, undefined]);
});

it("opens the course that a topic's entry contains", () => {
  // The first entry refers to course 8, which replaces the topic's id 5. A reference of 0 or a
  // missing one keeps the 5.
  const entries = [{ relationCourseId: 8, type: 4 }, { relationCourseId: 0, type: 1 }, {}];
  const members = entries.map((entry) => topicCourseTarget({ id: 5, title: "净值", ...entry }));
  expect(members).toEqual([
    { screen: screenName.COLLEGE_TOPIC_DETAIL, props: { course: { id: 8, relationCourseId: 8, title: "净值", type: 4 } } },
    { screen: screenName.COLLEGE_PLAIN_DETAIL, props: { course: { id: 5, relationCourseId: 0, title: "净值", type: 1 } } },
    { screen: screenName.COLLEGE_VIDEO_DETAIL, props: { course: { id: 5, title: "净值" } } },
  ]);
});

it("continues a watched course by the type of its file, without changing the record", () => {
  // The record's own id is 9, but the screen needs the course, so `courseId` 5 becomes the `id` in
  // the props.
  const record = { id: 9, courseId: 5, relationId: 3, playSeconds: 61_000 };
  // These numbers differ from a course's `type`: 4 is a video here but a topic there. A missing
  // file type opens nothing instead of a video.
  const screens = ["1", 2, 3, 4, "5", 6, undefined].map((fileType) => watchedCourseTarget({ ...record, fileType })?.screen);
  const { COLLEGE_PLAIN_DETAIL: article, COLLEGE_VIDEO_DETAIL: recording } = screenName;
  expect(screens).toEqual([article, recording, recording, recording, recording, undefined, undefined]);
  expect(watchedCourseTarget({ ...record, fileType: 2 })?.props).toEqual({ course: { ...record, fileType: 2, id: 5 } });
  // The target must contain a copy, because the caller's record keeps its own id.
  expect(record.id).toBe(9);
});

it("marks content of the marketing centre, which has other ids", () => {
  // Without the second argument, the props contain no `center`.
  expect([educationTarget({ id: 5 }, true), educationTarget({ id: 5 }), liveShowTarget(5, true), liveShowTarget(5)]).toEqual([
    { screen: screenName.EDUCATION_MEDIA_DETAIL, props: { course: { id: 5 }, center: true } },
    { screen: screenName.EDUCATION_MEDIA_DETAIL, props: { course: { id: 5 } } },
    { screen: screenName.LIVE_SHOW_DETAIL, props: { id: 5, center: true } },
    { screen: screenName.LIVE_SHOW_DETAIL, props: { id: 5 } },
  ]);
});

it("passes on which service provides an article", () => {
  // The id "zx9" isn't a number and must arrive unchanged.
  expect(articleTarget({ id: "zx9", subscribeCategory: "保险" }, context, sourceType.INSURE)).toEqual({
    screen: screenName.DISCOVERY_CONTENT_DETAIL,
    props: { param: { value: "zx9", subscribeCategory: "保险" }, user, token: "t", type: 2 },
  });
});

it("opens nothing without an id", () => {
  // An object isn't a usable id either, so it must not end up as text in a screen's parameters.
  for (const id of [undefined, null, "", {}]) {
    const targets = [educationTarget({ id }), articleTarget({ id }, context), activityTarget({ no: id }, context), liveShowTarget(id)];
    expect(targets.filter(Boolean)).toEqual([]);
  }
});
