/*
 * Checks the player of a course from the first address to the records sent on leaving, including
 * the saved copy and the download. The platform, the navigator and the transfer of files are
 * faked, and playback is driven by events reported to the video element. The tests share the mocks
 * and the list of navigator listeners, which beforeEach sets back.
 */
import { act, screen as dom, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, GlobalNotification, screenName } from "@/common";
import { retryAll } from "@/common/retryAll";
import type { CourseRef } from "@/links/courseTarget";
import { display } from "@/native/display";
import { fakePlayback, type PlaybackProperties } from "@/native/fakePlayback";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { Course } from "@/net/records/Course";
import { downloadFile } from "@/storage/downloads/downloadFile";
import { downloadMedia } from "@/storage/downloads/downloadManager";
import * as records from "@/storage/downloads/downloadRecords";
import { type DownloadStatus, status } from "@/storage/downloads/status";
import { storedCourse } from "@/storage/downloads/storedCourse";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { MediaCourse } from "./MediaCourse";

// Without an implementation from a test, the mocked functions return undefined. So no file is
// transferred and there is no stored course unless a test provides them.
vi.mock("@/storage/downloads/downloadFile");
vi.mock("@/storage/downloads/storedCourse");

const lesson = (id: number) => ({ id, className: `第${id}课`, classUrl: `https://site.example/${id}.mp4` });
const course: Course = {
  id: 5,
  type: 2,
  title: "新人必修课",
  isMuti: 1,
  enableCache: 1,
  sections: [
    { sectionName: "认识公司", classes: [lesson(1), lesson(2)] },
    { sectionName: "开始工作", classes: [lesson(3)] },
  ],
};
/**
 * A course without sections, whose single video is in the course itself.
 */
const film: Course = { id: 6, type: 2, title: "读懂一份信托计划", videoUrl: "https://site.example/film.mp4", enableCache: 1 };

const load = vi.fn<typeof api.getCourseDetail>();
/**
 * Collects the three kinds of records in one mock, so a test can check their order as well as
 * their content.
 */
const sent = vi.fn<(name: string, record: object) => void>();
const push = vi.fn<(screen: string, params?: object) => void>();
let listeners: ((event: NavigatorEvent) => void)[];
/**
 * Keeps the listeners of the screen, so that comeBack can send them events. The returned function
 * removes nothing, which is why the list is emptied before each test.
 */
const navigator = fakeNavigator({
  onEvent: (listener) => {
    listeners.push(listener);
    return () => {};
  },
});

beforeEach(async () => {
  spaceOutTaps();
  listeners = [];
  vi.spyOn(display, "width", "get").mockReturnValue(375);
  await signIn();
  vi.spyOn(api, "getCourseDetail").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: course }));
  sent.mockReset();
  for (const name of ["play", "addPlayRecord", "addVisitRecord"] as const) {
    vi.spyOn(api, name).mockImplementation(async (record: object) => {
      sent(name, record);
      return { success: true };
    });
  }
  // Modals are noted here instead of being opened.
  vi.spyOn(MediaCourse.prototype, "pushModal").mockImplementation(push.mockReset());
});

const open = (ref: CourseRef) => renderAsync(<MediaCourse navigator={navigator} course={ref} />);
const video = () => document.querySelector("video")!;
/**
 * Waits until the video has the address and the position, in seconds. The address may come late,
 * as the saved files are looked up first.
 */
const plays = (address: string, from = 0) =>
  waitFor(() => expect([video().getAttribute("src"), video().currentTime]).toEqual([address, from]));
const comeBack = () => act(async () => listeners.forEach((listener) => listener({ id: "didAppear" })));
const report = (event: string, state?: PlaybackProperties) => act(async () => fakePlayback(video(), event, state));

// The playSeconds are in milliseconds despite their name: 61,000 start the video at 61 seconds,
// and a currentTime of 7.5 is recorded as 7500. The next lesson begins at 0, not at the position
// given for the first.
it("continues the given lesson, plays the next one from its beginning, and records the visit once", async () => {
  await open({ id: 5, relationId: 2, playSeconds: 61_000 });
  await plays(lesson(2).classUrl, 61);
  await report("playing");
  await report("ended", { ended: true });
  await plays(lesson(3).classUrl);
  await report("playing", { ended: false, currentTime: 7.5, duration: 90 });

  const returned = vi.fn<() => void>();
  const stop = GlobalNotification.addCollegeHomeListener(returned);
  await press("返回");
  stop();
  // The play is reported once, for lesson 2, although lesson 3 has played as well. The play record
  // names the lesson that was on when the adviser left. The lengths are compared too, so an
  // additional record would fail the test.
  expect(sent.mock.calls).toMatchObject([
    ["play", { value: 2 }],
    ["addPlayRecord", { courseId: 5, relationId: 3, playSeconds: 7500, videoTimeSeconds: 90_000 }],
    ["addVisitRecord", { token: "t", courseId: 5 }],
  ]);
  expect(returned).toHaveBeenCalledOnce();
});

it("plays the last of several lessons that are chosen quickly", async () => {
  await open({ id: 5 });
  await plays(lesson(1).classUrl);
  await press(/共3课时/);
  // The lookahead leaves out a button whose name goes on with 共, as the one with 共3课时 does, so
  // that just the rows in the sheet are found.
  const rows = [3, 1, 2].map((id) => dom.getByRole("button", { name: new RegExp(`^第${id}课(?!.*共)`) }));
  // Kept from before the spy, which has to call the real function. Calling it through records
  // would lead back to the spy.
  const getMediaModel = records.getMediaModel;
  const resolvers: (() => void)[] = [];
  vi.spyOn(records, "getMediaModel").mockImplementation(async (media) => {
    await new Promise<void>((resolve) => resolvers.push(resolve));
    return getMediaModel(media);
  });
  for (const row of rows) await press(row);
  // Answers the lookups in reverse, so the one for lesson 3, the first choice, comes last. A
  // screen that simply played whatever arrived last would end up with lesson 3 instead of 2.
  for (const resolve of resolvers.toReversed()) await act(async () => resolve());
  await plays(lesson(2).classUrl);
  expect(rows.map((row) => row.getAttribute("aria-current"))).toEqual(["false", "false", "true"]);
});

// The clock is faked so that the three seconds without a reply pass at once. Real timers return
// before plays, which has to wait in real time.
it("plays the saved lesson while the platform's reply is pending, and then lists the others, too", async () => {
  vi.useFakeTimers();
  // In the saved copy lesson 3 is in the first section, but in the full course in the second. The
  // screen has to recognise it although its place changes.
  vi.mocked(storedCourse).mockResolvedValue({ ...course, sections: [{ sectionName: "开始工作", classes: [lesson(3)] }] } as never);
  let answer = (_reply: { success: boolean; data: Course }) => {};
  load.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await open({ id: 5, relationId: 3, playSeconds: 8000 });
  await act(() => vi.advanceTimersByTimeAsync(3000));
  vi.useRealTimers();
  await plays(lesson(3).classUrl, 8);
  await report("playing", { currentTime: 9 });
  expect(dom.getByText(/^共/).textContent).toBe("共1课时");

  await act(async () => answer({ success: true, data: course }));
  expect(dom.getByText(/^共/).textContent).toBe("共3课时");
  // Still at 9 seconds: the full course extends the list without starting the lesson again at 8.
  await plays(lesson(3).classUrl, 9);
});

it("shows the progress of the download, even if another screen has resumed it", async () => {
  // Set anew by each transfer, so a test moves the latest one. A fraction is reported before the
  // status.
  let move = (_state: DownloadStatus, _fraction?: string) => {};
  vi.mocked(downloadFile).mockImplementation(async (_address, _path, onProgress, _onTask, _onBegin, _withEvents, onStatus) => {
    const task = { taskId: "1", cancel() {} };
    await new Promise<void>((resolve) => {
      move = (state, fraction) => {
        if (fraction) onProgress?.(3, 7, fraction, 3);
        onStatus?.(state, task.taskId, task);
        // Either end settles the transfer, as the promise of downloadFile stands for its whole
        // run. While it is pending, the download counts as running.
        if (state === status.done || state === status.stop) resolve();
      };
    });
  });
  const shows = (caption: string) => dom.findByRole("button", { name: caption });
  load.mockResolvedValue({ success: true, data: film });
  await open({ id: 6 });
  await plays(film.videoUrl!);

  await press("缓存");
  await vi.waitFor(() => expect(downloadFile).toHaveBeenCalledOnce());
  await act(async () => move(status.downloading, "0.30"));
  await shows("缓存中30%");
  // During a download the button opens the offline cache and starts nothing, so downloadFile has
  // still been called once.
  await press("缓存中30%");
  expect(push.mock.calls).toEqual([[screenName.COLLEGE_OFFLINE]]);
  await act(async () => move(status.stop));
  await comeBack();
  await shows("缓存");

  // Starts the download past the screen, as another screen would. This transfer hasn't reported
  // any progress yet, so the 30% shown after the return come from the one that was stopped.
  void downloadMedia({ courseId: film.id, classUrl: film.videoUrl });
  await vi.waitFor(() => expect(downloadFile).toHaveBeenCalledTimes(2));
  await comeBack();
  await shows("缓存中30%");
  await act(async () => move(status.done));
  await comeBack();
  await shows("本地");
  // The finished download doesn't exchange the address of the video that is already open.
  await plays(film.videoUrl!);
});

it("lists all lessons once the network is back, after it has started with the saved ones", async () => {
  vi.mocked(storedCourse).mockResolvedValue({ ...course, sections: [{ sectionName: "开始工作", classes: [lesson(3)] }] } as never);
  // Refuses the first request alone. The retry gets the full course from beforeEach.
  load.mockResolvedValueOnce({ success: false });
  await open({ id: 5 });
  await plays(lesson(3).classUrl);
  expect([dom.getByText(/^共/).textContent, load.mock.calls.length]).toEqual(["共1课时", 1]);
  // Stands for the return of the network: the failed request is sent again without a press. The
  // list grows from one lesson to three, while lesson 3 stays in the player.
  await act(async () => retryAll());
  expect(dom.getByText(/^共/).textContent).toBe("共3课时");
  await comeBack();
  await plays(lesson(3).classUrl);
  await press("返回");
  // The record has to name lesson 3, although the lesson came from the saved copy and the list was
  // replaced afterwards.
  expect(sent.mock.calls).toContainEqual(["addPlayRecord", expect.objectContaining({ relationId: 3 })]);
});
