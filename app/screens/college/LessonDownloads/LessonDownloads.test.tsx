/*
 * Checks the choice of lessons and their download against the real download records, while the
 * transfer of files is faked. A fetch stays pending until its function in the map is called, so
 * the tests can look at the screen in the middle of a download. Before each test lesson 11 is
 * saved, lesson 21 is paused, and 12 and 22 are untouched.
 */
import { act, cleanup, render, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { files } from "@/native/files/files";
import type { Course } from "@/net/records/Course";
import { getCachedCourse, saveCourse, saveMedia } from "@/storage/downloads/downloadManager";
import { getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { signInWithoutDownloads } from "@/storage/downloads/signInWithoutDownloads";
import { status } from "@/storage/downloads/status";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { LessonDownloads } from "./LessonDownloads";

const lesson = (id: number) => ({ id, className: `课${id}`, classUrl: `/${id}.wav` });
const course: Course = {
  id: 1,
  type: enumType.collegeType.AUDIO_CONTENT,
  title: "老顾问的一天",
  isMuti: 1,
  enableCache: 1,
  sections: [
    { sectionName: "上午", classes: [11, 12].map(lesson) },
    { sectionName: "下午", classes: [21, 22].map(lesson) },
  ],
};

/** The functions that complete the downloads, by address. */
const finish = new Map<string, () => void>();

beforeEach(async () => {
  spaceOutTaps();
  // Files the end of each fetch under its address, so that one lesson can be completed while
  // another keeps running.
  vi.spyOn(files, "fetch").mockImplementation((address) => ({
    finished: new Promise((resolve) => finish.set(address, resolve)),
    cancel: () => {},
  }));
  await signInWithoutDownloads();
  await saveCourse({ id: 1, isMuti: 1 });
  await saveMedia({ ...lesson(11), courseId: 1, downloadStatus: status.done });
  await saveMedia({ ...lesson(21), courseId: 1, downloadStatus: status.stop, totalSize: 3 << 20 });
  render(<LessonDownloads course={course} />);
  // The picture for lesson 11 appears when the database has been read. Before that, the lesson
  // would still have a checkbox.
  await dom.findByRole("img", { name: "已下载" });
});
// Ends what a test has left pending. Calling the function of a finished fetch again does nothing,
// as a promise resolves once.
afterEach(() => act(async () => finish.forEach((end) => end())));

/**
 * Lists the checkboxes by name, with a tick behind the checked ones. The one for the whole course
 * comes last.
 */
const boxes = () =>
  dom.getAllByRole("checkbox").map((box) => `${box.textContent}${box.getAttribute("aria-checked") === "true" ? "✓" : ""}`);
const all = /^选择全部/;

it("offers lessons that aren't saved yet, and downloads the selected ones", async () => {
  dom.getByText("3.00MB");
  // Lesson 11 is missing because it is saved, while the paused lesson 21 can be chosen again. The
  // slice drops the last box, whose name also holds the free space.
  expect(boxes().slice(0, -1)).toEqual(["1.2 课12", "2.1 课21", "2.2 课22"]);
  await press(all, "checkbox");
  await press("1.2 课12", "checkbox");
  // Taking lesson 12 out leaves two lessons chosen, so the box for the whole course loses its
  // tick.
  expect(boxes()).toEqual(["1.2 课12", "2.1 课21✓", "2.2 课22✓", expect.not.stringContaining("✓")]);

  await press("开始下载");
  expect(dom.getAllByText("正在下载...")).toHaveLength(2);
  // The two chosen lessons are running and no longer count as chosen, and lesson 12 isn't ticked,
  // so there is nothing to start.
  expect(dom.getByRole("button", { name: "开始下载" })).toHaveProperty("disabled", true);
  await vi.waitUntil(() => finish.size === 2);
  expect([...finish.keys()].toSorted()).toEqual(["/21.wav", "/22.wav"]);

  // Only 22 is completed. With lesson 11 that makes two pictures, and 21 goes on.
  await act(async () => finish.get("/22.wav")!());
  await vi.waitUntil(() => dom.getAllByRole("img", { name: "已下载" }).length === 2);
  // With a wrong type the audio would play as a video. With a wrong status the course would be missing from the saved ones.
  expect(await (await getOrmCourseMedia()).getBy({ id: 22 })).toMatchObject({ type: course.type });
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.done });
});

it("shows an error and downloads nothing if the phone's database can't be read", async () => {
  // Removes the screen from beforeEach, which has already read the database, so that a new one
  // meets the failing read.
  cleanup();
  vi.spyOn(await getOrmCourseMedia(), "listAllBy").mockResolvedValue({
    success: false,
    param: { content: [], totalElements: 0, last: true },
  });
  await renderAsync(<LessonDownloads course={course} />);
  await press(all, "checkbox");
  await press("开始下载");
  dom.getByText("下载失败");
  expect(files.fetch).not.toHaveBeenCalled();
});
