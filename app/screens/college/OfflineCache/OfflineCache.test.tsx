/*
 * Renders the downloads screen over rows that are written through the download manager, while the
 * calls that touch files are stubbed. Before the tests, the account is given two courses with
 * complete files and one interrupted lesson. The tests then check the texts of the rows, a
 * database that stops answering, deletion, and a download that is added later.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { files } from "@/native/files/files";
import { downloadMedia, saveCourse, saveMedia } from "@/storage/downloads/downloadManager";
import { getOrmCourse, getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { signInWithoutDownloads } from "@/storage/downloads/signInWithoutDownloads";
import { status } from "@/storage/downloads/status";
import { press, spaceOutTaps } from "@tests/support/screens";
import { OfflineCache } from "./OfflineCache";

vi.mock("@/storage/downloads/downloadFile");

/**
 * 1 << 20 is 1,048,576 bytes, so 10 * MEGABYTE is shown as 10.00MB.
 */
const MEGABYTE = 1 << 20;
const { done, downloading } = status;

beforeEach(async () => {
  spaceOutTaps();
  vi.spyOn(files, "remove").mockResolvedValue();
  vi.spyOn(files, "isBeingWritten").mockResolvedValue(false);
  await signInWithoutDownloads();

  // Lessons 11 and 12 both get these sizes, so their course adds up to 20.00MB, while the single
  // file of course 2 stays at 10.00MB.
  const whole = { downloadStatus: done, lastReceived: 10 * MEGABYTE, totalSize: 10 * MEGABYTE };
  await saveCourse({ id: 2, title: "一课一讲", isMuti: 0, videoUrl: "/film.mp4", ...whole });
  await saveCourse({ id: 1, title: "新人必修课", isMuti: 1 });
  for (const id of [11, 12]) await saveMedia({ id, courseId: 1, className: `第${id}课`, classUrl: `/${id}.mp4`, ...whole });
  // The row claims to be downloading, but no running task has this taskId, so the screen has to
  // present it as paused.
  const part = { downloadStatus: downloading, lastReceived: 6 * MEGABYTE, totalSize: 10 * MEGABYTE, taskId: "of a tab that is gone" };
  await saveMedia({ id: 13, courseId: 1, className: "第13课", classUrl: "/13.mp4", ...part });
});

it("shows the sizes of the downloads, and an interrupted one as paused", async () => {
  render(<OfflineCache />);
  await dom.findByText("第13课");
  const rows = dom.getAllByRole("button", { name: /MB/ }).map(({ textContent }) => textContent);
  // Unfinished downloads come before complete ones. The first text says 已暂停 twice: once from the
  // veil over the picture and once in place of the speed.
  expect(rows).toEqual(["已暂停第13课已暂停6MB/10MB", "一课一讲10.00MB", "新人必修课20.00MB"].map((text) => expect.stringContaining(text)));
});

it("keeps its rows if the phone's database can't be read for a moment", async () => {
  const { database } = await getOrmCourseMedia();
  render(<OfflineCache />);
  await dom.findByText("第13课");
  const select = vi.spyOn(database, "select").mockResolvedValue({ success: false, err: new Error("disk I/O error") });
  // The screen reads about once a second, so the rows are checked only after the failing query has
  // been called at least twice.
  await act(() => vi.waitUntil(() => select.mock.calls.length > 1, 5000));
  expect(dom.queryByText("暂无下载")).toBeNull();
  dom.getByText("第13课");
  dom.getByText("新人必修课");
});

it("deletes the selected course, but keeps its unfinished lesson", async () => {
  render(<OfflineCache />);
  await dom.findByText("第13课");
  await press("删除");
  await press(/新人必修课/, "checkbox");
  await press("删除(1)");
  await vi.waitUntil(() => !dom.queryByText("新人必修课"));
  dom.getByText("第13课");

  // Two rows are left at this point, lesson 13 and course 2, hence the 2 on the button.
  await press("删除");
  await press("全选");
  await press("删除(2)");
  await dom.findByText("暂无下载");
  expect(await (await getOrmCourse()).count()).toBe(0);
  expect(await (await getOrmCourseMedia()).count()).toBe(0);
});

it("shows a download that is started after the screen has opened", async () => {
  // Starts again without the rows from beforeEach, so that the list is empty when the screen
  // opens.
  await signInWithoutDownloads();
  render(<OfflineCache />);
  await dom.findByText("暂无下载");
  await act(() => downloadMedia({ id: 14, courseId: 1, className: "第14课", classUrl: "/14.mp4" }));
  expect((await dom.findByRole("button", { name: /第14课/ })).textContent).toContain("0kb/0MB");
});
