/*
 * Runs the selection screen through one full round: choose a lesson, download it, delete it, and
 * find it on offer again. The course reply and the file transfers are stubbed, while the download
 * records are really written and queried.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { files } from "@/native/files/files";
import { api } from "@/net/api";
import type { Course } from "@/net/records/Course";
import { removeMedia } from "@/storage/downloads/downloadManager";
import { getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { signInWithoutDownloads } from "@/storage/downloads/signInWithoutDownloads";
import { status } from "@/storage/downloads/status";
import { press, spaceOutTaps } from "@tests/support/screens";
import { OfflineSelection } from "./OfflineSelection";

const classes = [11, 12].map((id) => ({ id, className: `第${id}课`, classUrl: `/${id}.wav` }));
/**
 * Each section has a single lesson, so 第12课 is the first lesson of the second section:
 * chapterIndex 1, mediaIndex 0.
 */
const sections = [
  { sectionName: "上午", classes: classes.slice(0, 1) },
  { sectionName: "下午", classes: classes.slice(1) },
];
const course: Course = { id: 1, type: 3, title: "老顾问的一天", isMuti: 1, enableCache: true, pictureUrl: "/day.png", sections };

beforeEach(async () => {
  spaceOutTaps();
  // The transfer counts as finished at once, so the row can reach the done status without a
  // network.
  vi.spyOn(files, "fetch").mockReturnValue({ finished: Promise.resolve(), cancel() {} });
  vi.spyOn(files, "remove").mockResolvedValue();
  vi.spyOn(api, "getCourseDetail").mockResolvedValue({ success: true, data: course });
  await signInWithoutDownloads();
});

const box = (name: string) => dom.findByRole<HTMLButtonElement>("checkbox", { name });

it("disables a chosen lesson at once, saves it with its position and type, and offers it again after it is deleted", async () => {
  const screen = createRef<OfflineSelection>();
  render(<OfflineSelection ref={screen} course={{ id: 1 }} />);
  fireEvent.click(await box("第12课"));
  await press("开始下载");
  // Only the chosen lesson is locked; the other one can still be picked.
  expect([(await box("第11课")).disabled, (await box("第12课")).disabled]).toEqual([false, true]);
  const media = await getOrmCourseMedia();
  // The download is saved in the background, so the row is polled until it is done.
  const row = await vi.waitUntil(() => media.getBy({ id: 12, courseId: 1, userId: 7, downloadStatus: status.done }));
  // The type and the picture are set on the course, not on the lesson, so they must have been
  // copied into the row.
  expect(row).toMatchObject({ chapterIndex: 1, mediaIndex: 0, type: 3, pictureUrl: "/day.png" });

  await removeMedia({ id: 12, courseId: 1, classUrl: "/12.wav" });
  // Stands for the adviser's return to the screen, which makes it look at the downloads again.
  act(() => screen.current!.onNavigatorEvent({ id: "didAppear" }));
  await vi.waitUntil(async () => !(await box("第12课")).disabled);
  expect((await box("第12课")).getAttribute("aria-checked")).toBe("false");
});
