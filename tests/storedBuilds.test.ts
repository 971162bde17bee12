import { afterEach, expect, it } from "vitest";
import { appFolder } from "./buildApp";
import { App } from "./support/App";
import { waitForStoredBuild } from "./support/browser";
import { makeBuild } from "./support/makeBuild";

let app: App;

/** Opens the app and waits until the phone has stored its build. */
async function install(folder: string): Promise<void> {
  app = await App.start({ keepsBuild: true, appFolder: folder });
  await app.open();
  await waitForStoredBuild(app.page);
  // Any action makes `App` accept the terms first. Otherwise, their dialog would stay open behind the next one.
  await app.field("手机号").fill("");
}

afterEach(() => app.close());

const form = () => app.button("登录");

/** Returns whether requests for this path go straight to the network, without starting the service worker. */
const bypassesWorker = (path: string) =>
  app.page.evaluate((address) => {
    const answer = new Promise<boolean>((resolve) => {
      const note = (list: PerformanceObserverEntryList) => {
        const [request] = list.getEntriesByName(address) as { workerMatchedSourceType?: string }[];
        if (request) resolve(request.workerMatchedSourceType === "network");
      };
      new PerformanceObserver(note).observe({ type: "resource" });
    });
    void fetch(address);
    return answer;
  }, `${app.address}${path}`);

it.each([
  ["with static routes", {}],
  ["without static routes", { withoutRoutes: true }],
])("recovers from a broken build, and updates while another tab runs the old one, in a browser %s", async (_browser, kind) => {
  await install(await makeBuild("first", kind));
  const offer = app.page.getByText("发现有新版本，需要更新");
  const [other] = await Promise.all([app.page.waitForEvent("popup"), app.page.evaluate(() => void window.open("/"))]);
  await other.getByRole("button", { name: "登录", exact: true }).waitFor();

  expect(await bypassesWorker("/manifest.webmanifest")).toBe(!("withoutRoutes" in kind));

  await app.replaceServer({ appFolder: await makeBuild("broken", { ...kind, script: `throw new Error("This build is broken")` }) });
  // The app tries a broken build twice, because the first failure may only mean that the app was closed too early.
  for (const _attempt of [1, 2]) {
    await app.open();
    await offer.waitFor();
    await Promise.all([app.page.waitForEvent("pageerror"), app.button("确定").click()]);
    expect(app.errors.splice(0)).toEqual([expect.stringContaining("This build is broken")]);
  }
  const answer = app.page.waitForResponse(/build\.json/);
  await app.page.reload();
  await form().waitFor();
  await answer;
  expect(await offer.count()).toBe(0);

  await app.replaceServer({ appFolder: await makeBuild("next", kind) });
  await app.open();
  await app.button("确定").click();
  await app.page.locator("script[src*=next]").waitFor({ state: "attached" });
  await form().waitFor();
  // The other tab still gets its build's files, which the server doesn't have any more.
  expect(await other.evaluate(async () => (await fetch("/assets/first.js")).ok)).toBe(true);
});

it("applies the server's new settings without asking, and removes the stored build if a development server takes its place", async () => {
  await install(await makeBuild("first"));
  await app.replaceServer({ appFolder: `${appFolder}-first`, edition: "plexa" });
  const chooser = app.button("更换企业");
  // Opens the app several times, because the first start may already show the old form when the new settings arrive.
  await expect
    .poll(async () => {
      await app.open();
      await chooser.or(form()).waitFor();
      return chooser.isVisible();
    })
    .toBe(true);

  const page = "<title>Work in progress</title>";
  await app.replaceServer({ appFolder: undefined, middleware: { page: () => page, handle: (_request, _response, next) => next() } });
  await app.open();
  await expect.poll(() => app.page.title()).toBe("Work in progress");
  expect(await app.page.evaluate(() => caches.keys())).toEqual([]);
});
