import type { Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect, it, vi } from "vitest";
import { type Environment, startEnvironment } from "./environment";
import { digestOf } from "./mediaServer";
import type { Offline } from "./page/main";

const MEGABYTE = 1 << 20;
/** The size of a long lecture. */
const megabytes = 300;

let environment: Environment;
beforeAll(async () => void (environment = await startEnvironment()));
afterAll(() => environment?.close());
afterEach(() => {
  environment.media.mishaps.length = 0;
  environment.media.ranges.length = 0;
});

let lessons = 0;
/** Returns a lesson with a file of its own, whose address contains the size. */
function newLesson(size = 3 * MEGABYTE + 123) {
  lessons += 1;
  return { id: lessons, courseId: 1, classUrl: `${environment.media.origin}/${lessons}/${size}`, size };
}
type Lesson = ReturnType<typeof newLesson>;
type Row = NonNullable<Awaited<ReturnType<Offline["rowOf"]>>>;
type State = "start" | "downloading" | "stop" | "done";

const start = (tab: Page, lesson: Lesson) =>
  tab.evaluate((given) => void offline.downloadMedia(given, { id: given.courseId, title: "课程", isMuti: 1 }), lesson);

function waitForRow(tab: Page, lesson: Lesson, state: State, leastSize = 0): Promise<Row> {
  const look = async () => {
    const { row, expected } = await tab.evaluate(
      async ([given, name]) => ({ row: await offline.rowOf(given), expected: offline.status[name] }),
      [lesson, state] as const,
    );
    return row?.downloadStatus === expected && row.fileSize >= leastSize && row;
  };
  return vi.waitUntil(look, { interval: 50, timeout: 50_000 }) as Promise<Row>;
}

async function expectWhole(tab: Page, lesson: Lesson, edition = 0): Promise<void> {
  const row = await waitForRow(tab, lesson, "done");
  expect(row).toMatchObject({ fileSize: lesson.size, lastReceived: lesson.size, progress: "1.00" });
  expect(await tab.evaluate((path) => offline.digest(path), row.path!)).toBe(digestOf(lesson.size, edition));
}

const offsets = () => environment.media.ranges.map((range) => Number(/^bytes=(\d+)-$/.exec(range)?.[1]));

it(`downloads ${megabytes} MB over a broken connection and a reload without holding them in memory`, { timeout: 300_000 }, async () => {
  const tab = await environment.openTab();
  const lesson = newLesson(megabytes * MEGABYTE + 12345);
  const third = Math.floor(lesson.size / 3);
  // Opens the database first, so that its memory doesn't count as used by the download.
  await tab.evaluate(() => offline.getOrmCourseMedia());
  const memory = await environment.watchMemory();

  environment.media.mishaps.push({ holdAfter: third }, { holdAfter: third });
  await start(tab, lesson);
  await waitForRow(tab, lesson, "downloading", third);
  environment.media.breakConnections();
  await waitForRow(tab, lesson, "stop");
  await start(tab, lesson);
  await waitForRow(tab, lesson, "downloading", 2 * third);
  await tab.reload();
  await waitForRow(tab, lesson, "stop");
  await start(tab, lesson);
  await waitForRow(tab, lesson, "done");
  const megabytesTaken = await memory.highest();

  await expectWhole(tab, lesson);
  const [first, second, last] = offsets();
  expect(first).toBe(0);
  expect(second).toBeGreaterThanOrEqual(third);
  expect(last).toBeGreaterThanOrEqual(2 * third);
  console.log(`${megabytes} MB took ${megabytesTaken.toFixed(0)} MB of memory above idle`);
  expect(megabytesTaken).toBeLessThan(100);
  await tab.close();
});

it("completes a file after wrong replies to the requests for the rest of it", async () => {
  const tab = await environment.openTab();
  const lesson = newLesson();
  environment.media.mishaps.push({ holdAfter: MEGABYTE }, { status: 404 }, { isCaptive: true }, { status: 200 });
  await start(tab, lesson);
  await waitForRow(tab, lesson, "downloading", MEGABYTE);
  environment.media.breakConnections();
  const { fileSize, lastReceived } = await waitForRow(tab, lesson, "stop");
  expect(lastReceived).toBe(fileSize);

  for (const requests of [2, 3]) {
    await start(tab, lesson);
    await expect.poll(() => environment.media.ranges.length).toBe(requests);
    expect(await waitForRow(tab, lesson, "stop")).toMatchObject({ fileSize });
  }

  await start(tab, lesson);
  await expectWhole(tab, lesson);

  // Restores the state of an app that was closed after the last byte, but before the download was recorded as complete.
  await tab.evaluate(async (given) => {
    const table = await offline.getOrmCourseMedia();
    await table.saveOrUpdate({ id: given.id, courseId: given.courseId, userId: 7, downloadStatus: offline.status.stop, progress: "0.97" });
  }, lesson);
  await start(tab, lesson);
  await expectWhole(tab, lesson);
  expect(offsets()).toEqual([0, fileSize, fileSize, fileSize, lesson.size]);
  await tab.close();
});

it.each([
  ["that has changed on the server", { edition: 1 }],
  ["whose Content-Range is hidden", { hidesRange: true }],
])("downloads a file again from the start %s", async (_what, mishap) => {
  const tab = await environment.openTab();
  const lesson = newLesson();
  environment.media.mishaps.push({ ...mishap, edition: 0, holdAfter: MEGABYTE }, mishap, mishap);
  await start(tab, lesson);
  await waitForRow(tab, lesson, "downloading", MEGABYTE);
  environment.media.breakConnections();
  const { fileSize } = await waitForRow(tab, lesson, "stop");
  await start(tab, lesson);
  await expectWhole(tab, lesson, "edition" in mishap ? mishap.edition : 0);
  expect(offsets()).toEqual([0, fileSize, 0]);
  await tab.close();
});

it("downloads three files at a time, and can pause one that is still waiting", async () => {
  const tab = await environment.openTab();
  const fetched = [newLesson(), newLesson(), newLesson()] as const;
  const waiting = newLesson();
  const pause = (lesson: Lesson) => tab.evaluate((given) => offline.cancelDownloadMedia(given), lesson);
  environment.media.mishaps.push(...fetched.map(() => ({ holdAfter: MEGABYTE })));
  await Promise.all(fetched.map((lesson) => start(tab, lesson)));
  await Promise.all(fetched.map((lesson) => waitForRow(tab, lesson, "downloading", MEGABYTE)));

  await start(tab, waiting);
  await waitForRow(tab, waiting, "start");
  await pause(waiting);
  await waitForRow(tab, waiting, "stop");
  await start(tab, waiting);
  await pause(fetched[0]);
  await expectWhole(tab, waiting);
  expect(offsets()).toEqual([0, 0, 0, 0]);
  await tab.close();
});

it("deletes the files of a running download", async () => {
  const tab = await environment.openTab();
  const lesson = newLesson();
  environment.media.mishaps.push({ holdAfter: MEGABYTE });
  await start(tab, lesson);
  const { path } = await waitForRow(tab, lesson, "downloading", MEGABYTE);
  const filesLeft = () => tab.evaluate((file) => offline.filesWith(file), path!);
  expect((await filesLeft()).length).toBeGreaterThan(0);
  await tab.evaluate((given) => offline.removeMedia(given), lesson);
  await expect.poll(filesLeft).toEqual([]);
  expect(await tab.evaluate((given) => offline.rowOf(given), lesson)).toBeNull();
  await tab.close();
});

it("lets two tabs share the database and the files", async () => {
  const [one, other] = [await environment.openTab(), await environment.openTab()];
  const lesson = newLesson();
  environment.media.mishaps.push({ holdAfter: MEGABYTE });
  await start(one, lesson);
  await waitForRow(one, lesson, "downloading", MEGABYTE);
  // The other tab must neither treat the running download as interrupted nor write to its file.
  await start(other, lesson);

  const write = (tab: Page) =>
    tab.evaluate(async () => {
      const table = await offline.getOrmCourse();
      const saves = Array.from({ length: 30 }, (_, index) => table.saveOrUpdate({ id: 100 + index, userId: 7, title: "课程" }));
      return (await Promise.all(saves)).every(({ success }) => success);
    });
  expect(await Promise.all([write(one), write(other), write(one), write(other)])).toEqual([true, true, true, true]);
  expect(await one.evaluate(async () => (await offline.getOrmCourse()).countBy({ title: "课程", userId: 7 }))).toBe(31);

  await one.close();
  await expectWhole(other, lesson);
  await other.close();
});

it("saves lessons after the database couldn't be created at first, and when some of its files are missing", async () => {
  const tab = await environment.openTab();
  const lesson = newLesson();
  await tab.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    await root.removeEntry("databases", { recursive: true }).catch(() => {});
    // The folder can't be created while a file has its name.
    await root.getFileHandle("databases", { create: true });
  });
  expect(await tab.evaluate((given) => offline.rowOf(given), lesson)).toBeNull();

  await tab.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    await root.removeEntry("databases");
    const databases = await root.getDirectoryHandle("databases", { create: true });
    const folder = await databases.getDirectoryHandle(".opaque", { create: true });
    await folder.getFileHandle("only", { create: true });
  });
  await start(tab, lesson);
  await expectWhole(tab, lesson);
  await tab.close();
});
