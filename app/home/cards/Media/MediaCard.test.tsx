/*
 * Tests the card of courses from the request to the press, with investorEducationIndex mocked. The
 * first test follows the presses to their screens, and the second one changes the reply between
 * refreshes.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { context, renderCard } from "../../engine/renderCard";
import { MediaCard } from "./MediaCard";

const topic: EducationCourse = { id: 1, type: "TOPIC", title: "家庭资产配置十讲", entCourseVos: [{ id: 11, title: "先看清自己" }] };
/**
 * The empty title and the absent episodes each turn into "-", so the text of this row is "--".
 */
const audio: EducationCourse = { id: 2, type: "AUDIO", title: "" };
const config = { _name: "Media", title: { text: "财经晚八点" }, count: 2 };

it("opens each item on the screen for its type", async () => {
  const load = vi.spyOn(api, "investorEducationIndex").mockResolvedValue({ success: true, data: [topic, audio] });
  const { opened } = renderCard(MediaCard, config);
  const rows = await dom.findAllByRole("button");
  // The limit is the count from the configuration, and entId comes from the user in the test
  // context.
  expect(load).toHaveBeenCalledExactlyOnceWith({ entId: 11, limit: 2 });
  expect(rows.map(({ textContent }) => textContent)).toEqual(["更多", "家庭资产配置十讲先看清自己", "--"]);
  // The first button is the heading's 更多, so the presses open the list first, then the topic and
  // the audio course.
  for (const row of rows) fireEvent.click(row);
  expect(opened()).toEqual([
    [screenName.EDUCATION_LIST, { context, title: "财经晚八点" }],
    [screenName.EDUCATION_TOPIC_DETAIL, { course: topic }],
    [screenName.EDUCATION_MEDIA_DETAIL, { course: audio }],
  ]);
});

it("keeps its items after a failed reload, and disappears if there are none", async () => {
  const load = vi.spyOn(api, "investorEducationIndex").mockResolvedValue({ success: true, data: [topic] });
  const { messages, refresh, container } = renderCard(MediaCard, config);
  await dom.findByText("家庭资产配置十讲");
  // The message is an empty string, not absent, and the card must still show its own text.
  load.mockResolvedValue({ success: false, msg: "" });
  await refresh();
  dom.getByText("家庭资产配置十讲");
  expect(messages()).toEqual(["投教获取失败"]);
  load.mockResolvedValue({ success: true, data: [] });
  await refresh();
  expect(container.innerHTML).toBe("");
});
