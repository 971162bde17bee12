import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, GlobalNotification, screenName } from "@/common";
import type { Course } from "@/net/records/Course";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { TopicCourse } from "./TopicCourse";

const topic: Course = {
  id: 5,
  type: 4,
  title: "私募基金入门六讲",
  content: "<p>六讲</p>",
  fabulousNum: 8,
  enableCache: 1,
  topicCourses: [
    { id: 1, relationCourseId: 20, type: 2, title: "量化", duration: 90 },
    { id: 2, title: "净值" },
  ],
};

const load = vi.fn<typeof api.getCourseDetail>();
const visit = vi.fn<typeof api.addVisitRecord>();
const push = vi.fn<(screen: string, params: object) => void>();
const navigator = fakeNavigator();

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  vi.spyOn(api, "getCourseDetail").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: topic }));
  vi.spyOn(api, "addVisitRecord").mockImplementation(visit.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(TopicCourse.prototype, "pushModal").mockImplementation(push.mockReset());
});

const open = () => renderAsync(<TopicCourse navigator={navigator} course={{ id: 5 }} />);
const tabs = () => dom.getAllByRole("tab").map((tab) => [tab.textContent, tab.getAttribute("aria-selected")]);

it("opens the catalogue first, and courses from there", async () => {
  await open();
  expect(tabs()).toEqual([
    ["课程介绍", "false"],
    ["目录(共2讲)", "true"],
  ]);
  await press("量化 01:30 视频");
  await press("净值");
  expect(push.mock.calls).toMatchObject([
    [screenName.COLLEGE_VIDEO_DETAIL, { course: { id: 20 } }],
    [screenName.COLLEGE_VIDEO_DETAIL, { course: { id: 2 } }],
  ]);
});

it("has no introduction without a text and documents", async () => {
  load.mockResolvedValue({ success: true, data: { ...topic, content: "", pdfs: [], topicCourses: undefined } });
  await open();
  expect(tabs()).toEqual([["目录(共0讲)", "true"]]);
});

it("records a visit only if the topic has loaded, but always updates the college's home", async () => {
  const returned = vi.fn<() => void>();
  const stop = GlobalNotification.addCollegeHomeListener(returned);
  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  await press("返回");
  expect([visit.mock.calls.length, returned.mock.calls.length]).toEqual([0, 1]);
  await press(dom.getByText("点击重试"));
  await press("返回");
  stop();
  expect(visit.mock.calls).toMatchObject([[{ token: "t", courseId: 5 }]]);
  expect(returned).toHaveBeenCalledTimes(2);
});

it("counts the adviser's like once", async () => {
  vi.spyOn(api, "fabulous").mockResolvedValue({ success: true });
  await open();
  await press(/点赞/);
  await press(/点赞/);
  expect(dom.getByRole("button", { name: /点赞/ }).textContent).toBe("9");
});
