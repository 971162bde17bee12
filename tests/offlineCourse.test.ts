/*
 * Downloads one lesson slowly, pauses it, opens the app again, resumes, and then stops the server
 * to see what still works. Two values are collected on the way for later checks: the list of the
 * build's files, which must be fetched while the server runs, and the lesson's size.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { waitForStoredBuild } from "./support/browser";

let app: App;

afterEach(() => app.close());

const rows = (text: string) => app.page.getByRole("button").filter({ hasText: text });

async function openCollege(): Promise<void> {
  await app.open();
  await app.page.getByRole("tab", { name: "学习" }).click();
}

it("completes the download of a lesson after a pause and a restart, and plays it offline", async () => {
  app = await App.start({ keepsBuild: true, signedIn: true });
  await openCollege();
  await waitForStoredBuild(app.page);
  const { files } = await (await fetch(`${app.address}/build.json`)).json();

  // Takes the first match, because the course is also in other categories, which aren't visible.
  await rows("新人必修课").first().click();
  await app.button("缓存").click();
  await app.page.getByRole("checkbox", { name: "打开工作台的第一天" }).click();
  // Slows the media down, so that the download is still running when its row is pressed.
  await app.control("media", { bytesPerSecond: 10_000 });
  await app.button("开始下载").click();
  await app.button("查看缓存").click();
  const lesson = rows("打开工作台的第一天").last();
  // "0k/s" doesn't match, but "9.8k/s" does, so the press waits until data arrive.
  await lesson.filter({ hasText: /[1-9][\d.]*k\/s/ }).click();
  await lesson.filter({ hasText: "已暂停" }).waitFor();
  // Takes what follows the slash before a digit: "1.2M/8.5M" gives "8.5M".
  const [, size] = /\/(\d.*)$/.exec(await lesson.innerText())!;

  await openCollege();
  await app.button("离线缓存").click();
  await app.control("media", {});
  await lesson.filter({ hasText: "已暂停" }).click();
  const course = rows("新人必修课").last();
  // Only one lesson was ticked, so the course must show that lesson's size.
  await course.filter({ hasText: size }).waitFor();

  await app.stopServer();
  await openCollege();
  await app.button("离线缓存").click();
  await course.click();
  const film = app.page.locator("video").last();
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0.5);
  await app.button(/打开工作台的第一天/).click();
  await app.page.getByText("第二章 开始工作").waitFor();
  expect(await app.page.evaluate(missingOf, files)).toEqual([]);
});

/** Runs in the page. Returns the paths of the files that can't be loaded. */
async function missingOf(files: { path: string }[]): Promise<string[]> {
  // A rejected request becomes false, or one missing file would reject the whole list.
  const isThere = await Promise.all(
    files.map(({ path }) =>
      fetch(path).then(
        ({ ok }) => ok,
        () => false,
      ),
    ),
  );
  return files.filter((_file, index) => !isThere[index]).map(({ path }) => path);
}
