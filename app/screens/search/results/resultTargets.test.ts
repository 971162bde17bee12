import { expect, it } from "vitest";
import { screenName } from "@/common";
import type { Course } from "@/net/records/Course";
import { adviser } from "@tests/support/screens";
import { resultTargets } from "./resultTargets";

const user = { ...adviser, id: 7 };
const context = { user, token: "t" };
const course = (type: number): Course => ({ id: 9, type, title: "必修课" });

it("returns the screen for each type of course, but none for an unknown type", () => {
  const screens = [1, 2, 3, 4, 5].map((type) => resultTargets[7](course(type), context)?.screen);
  const { COLLEGE_PLAIN_DETAIL, COLLEGE_VIDEO_DETAIL, COLLEGE_TOPIC_DETAIL } = screenName;
  expect(screens).toEqual([COLLEGE_PLAIN_DETAIL, COLLEGE_VIDEO_DETAIL, COLLEGE_VIDEO_DETAIL, COLLEGE_TOPIC_DETAIL, undefined]);
});

it("returns each screen with its parameters", () => {
  const investor = { id: 1001, name: "王建国" };
  expect(resultTargets[5](investor, context)).toEqual({
    screen: screenName.INVESTOR_DETAIL,
    props: { title: "客户信息", investor, user, token: "t" },
  });
  expect(resultTargets[6]({ id: 5, title: "遗嘱" }, context)).toEqual({
    screen: screenName.DISCOVERY_CONTENT_DETAIL,
    props: { param: { value: 5 }, user, token: "t", type: 0 },
  });
  expect(resultTargets[2]({ id: 3, type: "TOPIC" }, context)?.screen).toBe(screenName.EDUCATION_TOPIC_DETAIL);
  expect(resultTargets[2]({ id: 3, type: "AUDIO" }, context)?.screen).toBe(screenName.EDUCATION_MEDIA_DETAIL);
});
