import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { retryAll } from "@/common/retryAll";
import { renderCard } from "../../engine/renderCard";
import { CourseCard } from "./CourseCard";

it("opens each course on the screen for its type", async () => {
  // The fourth course has an unknown type, and there is no room for the fifth.
  const data = [1, 3, 4, 9, 2].map((type, id) => ({ id, type, title: `课程${id}` }));
  vi.spyOn(api, "getHotCourse").mockResolvedValue({ success: true, data });
  vi.spyOn(api, "getLatestCourse").mockResolvedValue({ success: false });
  const { opened } = renderCard(CourseCard, { _name: "Course", titles: [{ id: "HOT_COURSE", text: "大家都在学" }] });
  expect((await dom.findAllByRole("tab")).map(({ textContent }) => textContent)).toEqual(["大家都在学"]);

  const courses = dom.getAllByRole("button");
  expect(courses).toHaveLength(4);
  const screens = [screenName.COLLEGE_PLAIN_DETAIL, screenName.COLLEGE_VIDEO_DETAIL, screenName.COLLEGE_TOPIC_DETAIL];
  for (const [index, course] of courses.entries()) {
    fireEvent.click(course);
    await vi.waitFor(() => expect(opened()).toHaveLength(Math.min(index + 1, screens.length)));
  }
  expect(opened()).toMatchObject(screens.map((screen, index) => [screen, { course: data[index] }]));
});

it("shows the list that has loaded, and the other one as soon as it can be loaded", async () => {
  vi.spyOn(api, "getHotCourse").mockResolvedValueOnce({ success: false });
  vi.spyOn(api, "getLatestCourse").mockResolvedValue({ success: true, data: [{ id: 2, type: 1, title: "新课" }] });
  renderCard(CourseCard, { _name: "Course" });
  const tabs = () => dom.getAllByRole("tab").map(({ textContent }) => textContent);
  await dom.findByText("新课");
  expect(tabs()).toEqual(["最新上架"]);

  vi.mocked(api.getHotCourse).mockResolvedValue({ success: true, data: [{ id: 1, type: 1, title: "老课" }] });
  await act(async () => retryAll());
  expect(tabs()).toEqual(["热门课程", "最新上架"]);
});
