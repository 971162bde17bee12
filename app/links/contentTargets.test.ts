import { expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import type { User } from "@/common/User";
import { sourceType } from "@/net/records/sourceType";
import { activityTarget } from "./activityTarget";
import { articleTarget } from "./articleTarget";
import { courseTarget } from "./courseTarget";
import { educationTarget } from "./educationTarget";
import { liveShowTarget } from "./liveShowTarget";

const user = { id: 7 } as User;
const context = { user, token: "t" };

it("takes a course without a type for a video, and types that come as text as they are", () => {
  const screens = [undefined, "1", "4", 9].map((type) => courseTarget({ id: 5, type }, context)?.screen);
  expect(screens).toEqual([screenName.COLLEGE_VIDEO_DETAIL, screenName.COLLEGE_PLAIN_DETAIL, screenName.COLLEGE_TOPIC_DETAIL, undefined]);
});

it("says what comes from the marketing centre, whose ids are others", () => {
  expect([educationTarget({ id: 5 }, context), educationTarget({ id: 5 }), liveShowTarget(5, true), liveShowTarget(5)]).toEqual([
    { screen: screenName.EDUCATION_MEDIA_DETAIL, props: { course: { id: 5 }, center: true, context } },
    { screen: screenName.EDUCATION_MEDIA_DETAIL, props: { course: { id: 5 } } },
    { screen: screenName.LIVE_SHOW_DETAIL, props: { id: 5, center: true } },
    { screen: screenName.LIVE_SHOW_DETAIL, props: { id: 5 } },
  ]);
});

it("names the service that knows an article", () => {
  expect(articleTarget({ id: "zx9", subscribeCategory: "保险" }, context, sourceType.INSURE)).toEqual({
    screen: screenName.DISCOVERY_CONTENT_DETAIL,
    props: { param: { value: "zx9", subscribeCategory: "保险" }, user, token: "t", type: 2 },
  });
});

it("opens nothing that has no id", () => {
  for (const id of [undefined, null, "", {}]) {
    const targets = [educationTarget({ id }), articleTarget({ id }, context), activityTarget({ no: id }, context), liveShowTarget(id)];
    expect(targets.filter(Boolean)).toEqual([]);
  }
});
