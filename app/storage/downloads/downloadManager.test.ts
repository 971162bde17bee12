/*
 * Tests how downloads are recorded in the course and media tables, from their start through
 * progress, pausing and deletion to reading a stored course back. `downloadFile` is mocked: each
 * call puts a fake transfer into `transfers`, which a test awaits with `running` and then drives
 * with `receive` and `end`. Rows are written asynchronously, so the tests poll for the expected
 * state before they go on. A second user has rows for the same courses, and after each test these
 * must be unchanged.
 */
import { fireEvent, screen, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { files } from "@/native/files/files";
import { TableSql } from "../database/TableSql";
import { userStorage } from "../userStorage";
import { downloadFile } from "./downloadFile";
import {
  cancelDownloadMedia,
  downloadCourse,
  downloadMedia,
  getCachedCourse,
  getCourseModel,
  pauseInterrupted,
  removeCourse,
  removeMedia,
  saveMedia,
} from "./downloadManager";
import { DownloadQueue } from "./DownloadQueue";
import { OfflineCourseMedia } from "./OfflineCourseMedia";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { pauseDownloads } from "./pauseDownloads";
import { saveSectionNames } from "./sectionRows";
import { signInWithoutDownloads } from "./signInWithoutDownloads";
import { type DownloadStatus, status } from "./status";
import { storedCourse } from "./storedCourse";

// Vitest moves this call above the imports, so `downloadManager` gets the mock as well.
vi.mock("./downloadFile");

/** A transfer whose progress and end the test decides. */
interface FakeTransfer {
  path: string;
  /**
   * `offset` is the number of bytes that were on the phone before this start, and `expected`
   * counts only the rest.
   */
  receive(received: number, expected: number, offset?: number): void;
  /**
   * Reports the final state and settles the promise that `downloadFile` has returned.
   */
  end(state: DownloadStatus): void;
}
/**
 * By address. A later transfer of the same address replaces the earlier one, so a test that
 * restarts a download clears the map first.
 */
const transfers = new Map<string, FakeTransfer>();

beforeEach(async () => {
  // The reset also clears the recorded calls, which the test that counts them relies on.
  vi.mocked(downloadFile)
    .mockReset()
    .mockImplementation((address, path, onProgress, onTask, _onBegin, _events, onStatus) => {
      return new Promise((resolve) => {
        const report = (state: DownloadStatus) => onStatus?.(state, task.taskId, task);
        const end = (state: DownloadStatus) => {
          report(state);
          resolve();
        };
        const task = {
          taskId: `task of ${address}`,
          // Reports the stop before it returns, whereas the real task does so only after the
          // request has ended.
          cancel(onStopped?: () => void) {
            end(status.stop);
            onStopped?.();
          },
        };
        transfers.set(address, {
          path,
          end,
          receive(received, expected, offset = 0) {
            // For example, `receive(100, 400, 600)` reports 700 / 1000 = "0.70" and 700 bytes on
            // the phone.
            onProgress?.(received, expected, ((offset + received) / (offset + expected)).toFixed(2), offset + received);
            report(status.downloading);
          },
        });
        // Hands out the task before the first status, in the same order as the real
        // `downloadFile`.
        onTask?.(task);
        report(status.start);
      });
    });
  vi.spyOn(files, "remove").mockResolvedValue();
  await signInWithoutDownloads();
  await saveColleaguesDownloads();
  // Taken after the colleague's rows have been written, for the comparison in `afterEach`.
  colleaguesRows = await rowsOf(colleague);
});

afterEach(async () => {
  // Ends transfers that a test has left open, so that no download stays pending into the next
  // test.
  for (const { end } of transfers.values()) end(status.stop);
  transfers.clear();
  expect(await rowsOf(colleague)).toEqual(colleaguesRows);
});

const course = { id: 1, title: "基金入门", isMuti: 1 };
const lesson = (id: number) => ({ id, courseId: 1, classUrl: `https://media/${id}.mp4` });
/**
 * A course with a single file, which has its address in the course itself instead of in lessons.
 */
const film = { id: 2, title: "一课一讲", isMuti: 0, videoUrl: "https://media/film.mp4", videoName: "第一讲" };

/**
 * Must be the id of the user that `signInWithoutDownloads` signs in. It also appears in the path
 * of the files.
 */
const signedIn = 7;
const colleague = 8;
let colleaguesRows: object[];

/** Another adviser who uses this phone has downloaded the same courses. */
async function saveColleaguesDownloads(): Promise<void> {
  const [courses, media] = await Promise.all([getOrmCourse(), getOrmCourseMedia()]);
  // The ids are those of the tests' own courses and lessons, so only `userId` keeps the rows of
  // both users apart.
  const file = { userId: colleague, structure: "MEDIA", totalSize: 7000 };
  await courses.saveOrUpdate({ ...course, userId: colleague, downloadStatus: status.done, downloadCount: 1, downloadTotalSize: 7000 });
  await courses.saveOrUpdate({ ...film, userId: colleague, downloadStatus: status.stop });
  await media.saveOrUpdateAll([
    { ...lesson(1), ...file, downloadStatus: status.done },
    { ...lesson(2), ...file, downloadStatus: status.stop },
    { ...file, courseId: film.id, downloadStatus: status.stop },
  ]);
}

/**
 * Returns the course rows followed by the media rows. The comparison after each test depends on
 * this order too.
 */
async function rowsOf(userId: number): Promise<object[]> {
  const [courses, media] = await Promise.all([getOrmCourse(), getOrmCourseMedia()]);
  const pages = await Promise.all([courses.listAllBy({ criter: { userId } }), media.listAllBy({ criter: { userId } })]);
  return pages.flatMap(({ param }) => param.content as object[]);
}

/**
 * Waits for the transfer, because `downloadManager` does asynchronous work before it calls
 * `downloadFile`.
 */
const running = (address: string) => vi.waitUntil(() => transfers.get(address));
/**
 * Without an `id`, this finds the row of a course with one file, whose id is null.
 */
const mediaRow = async (id: number | undefined, courseId = 1) => (await getOrmCourseMedia()).getBy({ id, courseId, userId: signedIn });

/**
 * Downloads a lesson of 1000 bytes completely and waits until the course's row says so.
 */
async function finish(id: number): Promise<void> {
  void downloadMedia(lesson(id), course);
  const { receive, end } = await running(lesson(id).classUrl);
  receive(1000, 1000);
  end(status.done);
  await vi.waitUntil(async () => (await getCachedCourse(course))?.downloadStatus === status.done);
}

it("stores the progress of a course with one file in both tables", async () => {
  void downloadCourse(film);
  const { path, receive, end } = await running(film.videoUrl);
  expect(path).toMatch(/^\/documents\/user\/7\/college\/[0-9a-f]{32}$/);
  // The task's id arrives in the row asynchronously, so the test waits for it before it checks the
  // other fields.
  await vi.waitUntil(async () => (await getCachedCourse(film))?.taskId);
  expect(await getCachedCourse(film)).toMatchObject({ downloadStatus: status.start, path });

  receive(300, 1000);
  receive(800, 1000);
  // The speed is the growth since the previous report: 800 - 300 = 500.
  const progress = { downloadStatus: status.downloading, progress: "0.80", speed: 500, lastReceived: 800, totalSize: 1000 };
  await vi.waitUntil(async () => (await getCachedCourse(film))?.received === 800);
  expect(await getCachedCourse(film)).toMatchObject(progress);
  expect(await mediaRow(undefined, film.id)).toMatchObject({ ...progress, className: "第一讲", structure: "MEDIA", id: null });

  end(status.done);
  await vi.waitUntil(async () => (await getCachedCourse(film))?.downloadStatus === status.done);
  // A finished course isn't fetched again, so the number of calls stays at one.
  await downloadCourse(film);
  expect(downloadFile).toHaveBeenCalledTimes(1);
});

it("resumes a course with one file from its row in the media table", async () => {
  void downloadCourse(film);
  const { receive, end } = await running(film.videoUrl);
  receive(600, 1000);
  end(status.stop);
  await vi.waitUntil(async () => (await getCachedCourse(film))?.downloadStatus === status.stop);
  // Otherwise `running` would return the stopped transfer at once, instead of waiting for the new
  // one.
  transfers.clear();

  // The stored row is all that is passed. It must contain enough to continue the download and to
  // update the course's row too.
  void downloadMedia((await mediaRow(undefined, film.id))!);
  (await running(film.videoUrl)).receive(100, 400, 600);
  // 600 bytes were already there, so 600 + 100 = 700 are on the phone and the whole file has 600 +
  // 400 = 1000. `received` and `speed` count only from the resumption.
  const sizes = { downloadStatus: status.downloading, lastReceived: 700, totalSize: 1000, speed: 100 };
  await vi.waitUntil(async () => (await getCachedCourse(film))?.received === 100);
  expect(await getCachedCourse(film)).toMatchObject(sizes);
  expect(await mediaRow(undefined, film.id)).toMatchObject(sizes);

  // No tab is writing the file any more, so the download counts as interrupted.
  await pauseInterrupted();
  expect(await getCachedCourse(film)).toMatchObject({ downloadStatus: status.stop });
  expect(await mediaRow(undefined, film.id)).toMatchObject({ downloadStatus: status.stop });
});

it("stores nothing for a course without a file", async () => {
  await downloadCourse({ ...film, videoUrl: "" });
  expect(await getCachedCourse(film)).toBeNull();
  // Without a stored row, the model is filled from the given course and has the state `never`.
  expect(await getCourseModel(film)).toMatchObject({ downloadStatus: status.never, progress: 0, title: film.title });
});

it("creates only one row for a course if several lessons start together", async () => {
  // The calls aren't awaited one by one, so several of them may find no course row yet. Updating
  // and inserting in one transaction still leaves a single row.
  for (const id of [1, 2, 3, 4]) void downloadMedia(lesson(id), course);
  await Promise.all([1, 2, 3, 4].map((id) => running(lesson(id).classUrl)));
  expect(await (await getOrmCourse()).countBy({ userId: signedIn })).toBe(1);
  expect(await (await getOrmCourseMedia()).countBy({ userId: signedIn })).toBe(4);
});

it("marks a course as done after its first lesson", async () => {
  await finish(1);
  // One finished lesson is enough for `done`. The count and the size cover the finished lessons
  // only.
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.done, downloadCount: 1, downloadTotalSize: 1000 });
});

it("pauses a download before its first bytes, and one that an earlier start has left behind", async () => {
  // No course is passed here, so the lesson must be downloadable and pausable without one.
  void downloadMedia(lesson(1));
  await running(lesson(1).classUrl);
  await cancelDownloadMedia(lesson(1));
  expect(await mediaRow(1)).toMatchObject({ downloadStatus: status.stop });

  // No transfer in this tab belongs to this task id, so there is nothing to cancel and the row
  // itself has to be changed.
  await saveMedia({ ...lesson(2), downloadStatus: status.downloading, taskId: "of an earlier start" });
  await cancelDownloadMedia(lesson(2));
  expect(await mediaRow(2)).toMatchObject({ downloadStatus: status.stop });
});

it("pauses running downloads at a sign-out, and doesn't start those still being prepared", async () => {
  void downloadMedia(lesson(1), course);
  await running(lesson(1).classUrl);
  const courses = await getOrmCourse();
  // Keeps the real method, because the spy replaces it on the same object.
  const save = courses.saveOrUpdate.bind(courses);
  // Signs out at the moment when the second lesson's course row is being saved, which is before
  // its transfer would start.
  vi.spyOn(courses, "saveOrUpdate").mockImplementationOnce(async (...row) => {
    await userStorage.deleteUser();
    await pauseDownloads();
    return save(...row);
  });
  await downloadMedia(lesson(2), course);
  await expect.poll(() => DownloadQueue.getInstance().size).toBe(0);
  // Only the first lesson has ever reached `downloadFile`.
  expect([...transfers.keys()]).toEqual([lesson(1).classUrl]);
  // `mediaRow` uses a fixed user id, so it still finds the row after the sign-out.
  await expect.poll(() => mediaRow(1)).toMatchObject({ downloadStatus: status.stop });
});

it("shows a single alert if there is no storage for several lessons", async () => {
  const media = await getOrmCourseMedia();
  // A failed write is reported as a result and doesn't reject, so `downloadManager` has to check
  // `success`.
  vi.spyOn(media, "saveOrUpdate").mockResolvedValue({ success: false, error: new Error("disk I/O error") });
  await Promise.all([1, 2].map((id) => downloadMedia(lesson(id), course)));
  expect(transfers.size).toBe(0);
  // `getByRole` throws if several dialogs match, so this also proves that there is just one.
  // Pressing the button allows `alertStorageFull` to show its alert again later.
  fireEvent.click(within(screen.getByRole("alertdialog", { name: /空间不足/ })).getByText("确定"));
  expect(screen.queryByRole("alertdialog")).toBeNull();
});

it("marks the running downloads of an earlier start as paused", async () => {
  // The build number is part of the table's name. The test needs a table that hasn't been opened
  // yet, because `DownloadTable` pauses left-over rows only at the first preparation of each
  // table.
  const build = 1;
  const { baseProps, modelTypes } = OfflineCourseMedia;
  const table = new TableSql(`t_user_offline_course_media_20200111_${build}`, modelTypes);
  // The rows have no path, so they are paused without asking whether a tab is still writing their
  // file.
  const rows = [status.start, status.downloading, status.done].map((downloadStatus, id) => table.insert({ id, downloadStatus }));
  await baseProps.database.executeAll([table.create(), ...rows]);
  const reopened = await new Promise<OfflineCourseMedia>((resolve) => {
    // The callback uses `opened`, so it must not run before the constructor has returned.
    const opened: OfflineCourseMedia = new OfflineCourseMedia({ build, onStatusChange: () => resolve(opened) });
  });
  const { param } = await reopened.listAll();
  expect(param.content.map(({ downloadStatus }) => downloadStatus)).toEqual([status.stop, status.stop, status.done]);
});

it("stops the download of a deleted lesson, and doesn't restore its row", async () => {
  void downloadMedia(lesson(1), course);
  const { path, receive } = await running(lesson(1).classUrl);
  receive(10, 100);
  await removeMedia(lesson(1));
  expect(DownloadQueue.getInstance().size).toBe(0);
  // A report that arrives after the deletion may update a row, but must not insert one.
  receive(20, 100);
  // Waits for the write that `receive` has caused, because writes run one after the other.
  await saveMedia(lesson(2));
  expect(await mediaRow(1)).toBeNull();
  // The deleted lesson was the only one downloaded for this course, so the course's row is gone as
  // well.
  expect(await getCachedCourse(course)).toBeNull();
  expect(files.remove).toHaveBeenCalledWith(path);
});

it("keeps a deleted course's row while one of its lessons is unfinished", async () => {
  await finish(1);
  void downloadMedia(lesson(2), course);
  (await running(lesson(2).classUrl)).end(status.stop);
  await vi.waitUntil(async () => (await mediaRow(2))?.downloadStatus === status.stop);

  await removeCourse((await getCachedCourse(course))!);
  // Removing a course deletes its finished lessons. The unfinished one stays, and the course's row
  // with it, now marked as stopped.
  expect(await mediaRow(1)).toBeNull();
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.stop });

  // Removes the stopped transfer of lesson 2, which `finish` would otherwise pick up instead of
  // the new one.
  transfers.clear();
  await finish(2);
  await removeCourse((await getCachedCourse(course))!);
  expect(await getCachedCourse(course)).toBeNull();
});

it("keeps a course's row if the database can't tell whether it has further lessons", async () => {
  for (const id of [1, 2, 3]) await finish(id);
  const { database } = await getOrmCourseMedia();
  // Makes the queries fail with a result, not a rejection. Deleting a lesson's row must still
  // work, but a failed query must not be taken for "no lessons left".
  const select = vi.spyOn(database, "select").mockResolvedValue({ success: false, err: new Error("disk I/O error") });
  await removeMedia(lesson(1));
  await removeCourse(course);
  // Has to come before the checks, because reading the rows needs working queries.
  select.mockRestore();
  expect(await mediaRow(1)).toBeNull();
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.done });

  await removeMedia(lesson(2));
  // Lesson 3 is the only one left, so the count is 1 and the size 1000. It also shows that the
  // failed `removeCourse` hasn't deleted it.
  expect(await getCachedCourse(course)).toMatchObject({ downloadStatus: status.done, downloadCount: 1, downloadTotalSize: 1000 });
});

it("deletes a course with one file from both tables", async () => {
  void downloadCourse(film);
  (await running(film.videoUrl)).end(status.done);
  await vi.waitUntil(async () => (await getCachedCourse(film))?.downloadStatus === status.done);
  await removeCourse((await getCachedCourse(film))!);
  // The file's row in the media table must go too, although it has no lesson id.
  expect(await (await getOrmCourseMedia()).countBy({ userId: signedIn })).toBe(0);
  expect(await getCachedCourse(film)).toBeNull();
  expect(DownloadQueue.getInstance().size).toBe(0);
});

it("returns a stored course with its downloaded lessons, in their order and with the names of the sections", async () => {
  expect(await storedCourse(course.id)).toBeUndefined();
  await saveSectionNames(course.id, ["准备", "开始", "回顾"]);
  // Deliberately out of order: lesson 3 at place 0, 0 must come before lesson 2 at place 0, 1, and
  // lesson 1 belongs to the last section.
  const places: [id: number, chapterIndex: number, mediaIndex: number][] = [
    [1, 2, 0],
    [2, 0, 1],
    [3, 0, 0],
    [4, 1, 0],
  ];
  for (const [id, chapterIndex, mediaIndex] of places) {
    void downloadMedia({ ...lesson(id), className: `课时${id}`, chapterIndex, mediaIndex }, { ...course, content: "<p>简介</p>", type: 3 });
    // Lesson 4 is the only one of the section "开始" and stays unfinished, so the expected result
    // leaves out the whole section.
    (await running(lesson(id).classUrl)).end(id === 4 ? status.stop : status.done);
    await vi.waitUntil(async () => (await mediaRow(id))?.downloadStatus === (id === 4 ? status.stop : status.done));
  }
  const saved = (id: number) => ({ ...lesson(id), className: `课时${id}`, classDuration: undefined });
  // The id may also be text, although the course was saved with a number.
  expect(await storedCourse("1")).toMatchObject({
    ...course,
    type: 3,
    content: "<p>简介</p>",
    sections: [
      { sectionName: "准备", classes: [saved(3), saved(2)] },
      { sectionName: "回顾", classes: [saved(1)] },
    ],
  });

  await removeCourse((await getCachedCourse(course))!);
  // Lesson 4 still has its row, but without a finished lesson there is no stored course to return.
  expect(await storedCourse(course.id)).toBeUndefined();
  await removeMedia(lesson(4));
  // The section names are rows of the same table, so they must disappear together with the last
  // lesson.
  expect(await (await getOrmCourseMedia()).countBy({ userId: signedIn })).toBe(0);
});

it("returns a stored course with one file only when that is complete", async () => {
  void downloadCourse(film);
  const { receive, end } = await running(film.videoUrl);
  receive(10, 100);
  expect(await storedCourse(film.id)).toBeUndefined();
  // No further bytes are reported after 10 of 100. The state decides whether the file is complete,
  // not the sizes.
  end(status.done);
  await vi.waitUntil(async () => (await getCachedCourse(film))?.downloadStatus === status.done);
  expect(await storedCourse(film.id)).toMatchObject(film);
});
