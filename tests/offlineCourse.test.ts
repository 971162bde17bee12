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

it("saves a lesson in spite of a pause and a start of the app, and plays it once there is no server", async () => {
  app = await App.start({ keepsBuild: true, signedIn: true });
  await openCollege();
  await waitForStoredBuild(app.page);
  const { files } = await (await fetch(`${app.address}/build.json`)).json();

  // The college has it in other categories, too, which lie behind the open one.
  await rows("新人必修课").first().click();
  await app.button("缓存").click();
  await app.page.getByRole("checkbox", { name: "打开工作台的第一天" }).click();
  await app.control("media", { bytesPerSecond: 10_000 });
  await app.button("开始下载").click();
  await app.button("查看缓存").click();
  const lesson = rows("打开工作台的第一天").last();
  await lesson.filter({ hasText: /[1-9][\d.]*k\/s/ }).click();
  await lesson.filter({ hasText: "已暂停" }).waitFor();
  const [, size] = /\/(\d.*)$/.exec(await lesson.innerText())!;

  await openCollege();
  await app.button("离线缓存").click();
  await app.control("media", {});
  await lesson.filter({ hasText: "已暂停" }).click();
  const course = rows("新人必修课").last();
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

/** Runs in the page. */
async function missingOf(files: { path: string }[]): Promise<string[]> {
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
