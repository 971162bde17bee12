/*
 * Checks the list of saved lessons against the real download records, with only the removal of
 * files faked. Each test starts with three finished lessons and one paused lesson, so that both
 * the list and the course's own totals can be followed through the deletions.
 */
import { render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { files } from "@/native/files/files";
import { getCachedCourse, saveCourse, saveMedia } from "@/storage/downloads/downloadManager";
import { saveSectionNames } from "@/storage/downloads/sectionRows";
import { signInWithoutDownloads } from "@/storage/downloads/signInWithoutDownloads";
import { status } from "@/storage/downloads/status";
import { press, spaceOutTaps } from "@tests/support/screens";
import { DownloadedLessons } from "./DownloadedLessons";

const course = { id: 1, type: 2, title: "新人必修课" };

beforeEach(async () => {
  spaceOutTaps();
  vi.spyOn(files, "remove").mockResolvedValue();
  await signInWithoutDownloads();

  await saveCourse({ ...course, isMuti: 1 });
  await saveSectionNames(course.id, ["准备", "出门", "回来"]);
  // Saved out of order on purpose of the first test, which expects them sorted by section and
  // place. Lesson 21 is paused and the only one of its section, so neither it nor the heading 出门
  // may appear.
  for (const [id, chapterIndex, mediaIndex, downloadStatus] of [
    [31, 2, 1, status.done],
    [12, 0, 1, status.done],
    [11, 0, 0, status.done],
    [21, 1, 0, status.stop],
  ] as const) {
    // Every lesson has the same size, so the course's total is 1000 times the number of finished
    // lessons.
    const place = { chapterIndex, mediaIndex, totalSize: 1000 };
    await saveMedia({ id, courseId: course.id, className: `课${id}`, classUrl: `/${id}.mp4`, downloadStatus, ...place });
  }
  render(<DownloadedLessons course={course} />);
  await dom.findByText("1.1 课11");
});

const texts = (role: string) => dom.queryAllByRole(role).map(({ textContent }) => textContent);

/**
 * The edit button comes back when the selection ends, which the screen does after the last
 * removal.
 */
async function deleteChosen() {
  await press("删除");
  await press("确定");
  await dom.findByRole("button", { name: "编辑" });
}

it("lists the saved lessons in the order of the course, and opens the pressed one", async () => {
  expect(texts("heading")).toEqual(expect.arrayContaining(["准备", "回来"]));
  expect(dom.queryByText("出门")).toBeNull();
  // Both numbers start at 1, so chapterIndex 2 and mediaIndex 1 give 3.2. The empty section in
  // between doesn't shift the numbering.
  expect(dom.getAllByText(/课\d/).map(({ textContent }) => textContent)).toEqual(["1.1 课11", "1.2 课12", "3.2 课31"]);
  const openTarget = vi.spyOn(DownloadedLessons.prototype, "openTarget");
  await press("3.2 课31");
  expect(openTarget.mock.lastCall).toMatchObject([
    { screen: screenName.COLLEGE_VIDEO_DETAIL, props: { course: { id: 1, relationId: "31" } } },
  ]);
});

it("deletes the selected lessons, and keeps the course while it has others", async () => {
  await press("编辑");
  await press("1.2 课12", "checkbox");
  await deleteChosen();
  expect(dom.queryByText("1.2 课12")).toBeNull();
  // Lessons 11 and 31 are left: two finished ones with 1000 each.
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.done, downloadCount: 2, downloadTotalSize: 2000 });

  await press("编辑");
  await press("全选");
  await deleteChosen();
  expect(dom.queryAllByText(/课\d/)).toEqual([]);
  // The course stays, because the download of another lesson is paused.
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.stop, downloadCount: 0 });
});
