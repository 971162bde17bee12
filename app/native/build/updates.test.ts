/*
 * Checks how the app on a simulated phone moves between deployed builds when downloads break off,
 * builds fail to start, storage fills up or the network is missing. Each test begins after one
 * opening with the build "first", then changes what the server delivers, opens the app again and
 * looks at what started. `mostSteps` cuts an opening short, and an opening without a network shows
 * what the phone can start on its own. Where `pages` is compared, 2 means that a change was
 * applied during the opening, and 1 that there was nothing to apply.
 */
import { beforeEach, expect, it } from "vitest";
import { UpdatingPhone } from "@tests/support/UpdatingPhone";

let phone: UpdatingPhone;

beforeEach(async () => {
  // Entries in localStorage outlive the phone object and would carry over from one test to the
  // next.
  localStorage.clear();
  phone = new UpdatingPhone();
  phone.deploy({ commitId: "first" });
  await phone.open();
});

const question = "发现有新版本，需要更新";

/** Opens the app and returns the id of the build that starts. */
const running = async () => (await phone.open()).settings?.app?.commitId;

async function runningOffline(): Promise<string | undefined> {
  phone.isOnline = false;
  const commitId = await running();
  phone.isOnline = true;
  return commitId;
}

it("downloads the files of the PDF viewer last", () => {
  // These are the requests of the opening in `beforeEach`.
  const { requests } = phone;
  expect(requests.indexOf("/assets/pdfWorker.js")).toBeGreaterThan(requests.indexOf("/assets/shared.js"));
});

// The loop number is also the step limit, so update 1 breaks off after 1 step and update 50 after
// 50. One phone goes through them all, so each update starts from what the earlier ones left
// behind.
it("installs fifty updates, each interrupted at another step", { timeout: 120_000 }, async () => {
  for (let update = 1; update <= 50; update++) {
    const commitId = `build${update}`;
    phone.deploy({ commitId });
    await phone.open({ mostSteps: update });
    // Either the previous build or the new one may start here, depending on how far the download
    // came. There just has to be one.
    expect(await runningOffline(), `without a network, after ${update} steps`).toBeDefined();
    expect(await running(), `after ${update} steps`).toBe(commitId);
    expect(await runningOffline()).toBe(commitId);
    // The previous build may stay until the next download.
    expect(phone.storedBuilds.length).toBeLessThanOrEqual(2);
  }
});

it("applies changed settings after an interruption at any step", { timeout: 120_000 }, async () => {
  for (let theme = 1; theme <= 50; theme++) {
    phone.settings = { theme };
    await phone.open({ mostSteps: theme });
    expect((await phone.open()).settings, `after ${theme} steps`).toMatchObject({ theme });
    // A single page shows that the settings were already in place and weren't applied again.
    expect(await phone.open()).toMatchObject({ settings: { theme }, pages: 1 });
  }
});

it("gives up a build that has failed to start twice, and installs the next one", async () => {
  phone.deploy({ commitId: "broken", startsWith: () => false });
  expect(await phone.open()).toMatchObject({ settings: undefined, messages: [question] });
  expect(await phone.open()).toMatchObject({ settings: undefined, messages: [question] });
  // The server still offers "broken", but after two failed starts it is neither tried nor
  // announced again.
  expect(await phone.open()).toMatchObject({ settings: { app: { commitId: "first" } }, messages: [] });
  phone.deploy({ commitId: "next" });
  expect(await running()).toBe("next");
});

it("offers a build that never started, even if an older build has stored it as installed", async () => {
  localStorage.setItem("tavix.update.installed", "second");
  phone.deploy({ commitId: "second" });
  expect(await running()).toBe("second");
});

it("returns to the previous build if one is withdrawn, and installs it when it is released again", async () => {
  // Both ids return after they have been installed before, so a build mustn't be skipped just
  // because its id is known.
  for (const commitId of ["second", "first", "second", "first", "second"]) {
    phone.deploy({ commitId });
    expect(await running()).toBe(commitId);
    expect(await runningOffline()).toBe(commitId);
  }
});

it("keeps its build if the server gets a newer one during the download, or if a network replies with its sign-in page", async () => {
  phone.deploy({ commitId: "second" });
  // The deployment changes while the files of "second" are loading. `void` makes this callback
  // return undefined in either case, unlike the next one, which returns a reply of its own.
  phone.intercept = (path) => void (path === "/assets/second.js" && phone.deploy({ commitId: "third" }));
  expect(await running()).toBe("first");
  phone.intercept = () => new Response("<html>请先登录网络</html>");
  expect(await running()).toBe("first");
  phone.intercept = undefined;
  expect(await running()).toBe("third");
});

it("starts from the server if its stores are damaged", async () => {
  phone.isDamaged = true;
  expect(await running()).toBe("first");
});

it("applies the deployment's new settings if the app starts with them, and otherwise keeps the old ones", async () => {
  const startsWith = (settings: object) => !("unreadable" in settings);
  phone.deploy({ commitId: "second", startsWith });
  await phone.open();
  phone.settings = { theme: "dark" };
  expect(await phone.open()).toMatchObject({ settings: { theme: "dark" }, pages: 2 });
  expect(await phone.open()).toMatchObject({ settings: { theme: "dark" }, pages: 1 });

  phone.settings = { unreadable: true };
  // As with a broken build, there are two failed starts before the third opening returns to the
  // settings that worked.
  expect((await phone.open()).settings).toBeUndefined();
  expect((await phone.open()).settings).toBeUndefined();
  expect(await phone.open()).toMatchObject({ settings: { theme: "dark" }, pages: 1 });
  phone.settings = { theme: "light" };
  expect((await phone.open()).settings).toMatchObject({ theme: "light" });
  expect(await runningOffline()).toBe("second");
});

it("applies changed headers of the page, but ignores values that differ in every response", async () => {
  const headers: Record<string, string> = {};
  phone.headers = () => headers;
  for (const [name, value] of [
    ["Content-Security-Policy", "object-src 'none'"],
    ["Permissions-Policy", "camera=()"],
  ] as const) {
    // The record is filled in place, so the second round sends both headers, and only the added
    // one is new.
    headers[name] = value;
    expect(await phone.open()).toMatchObject({ pages: 2 });
    expect(await phone.open()).toMatchObject({ pages: 1 });
    expect(phone.startHeaders.get(name)).toBe(value);
  }

  // The counter makes each response differ. A changing report address causes no second page. The
  // switch to a nonce policy causes one, but the next nonce doesn't.
  let count = 0;
  phone.headers = () => ({ "Content-Security-Policy": `object-src 'none'; report-uri /reports/${count++}` });
  expect(await phone.open()).toMatchObject({ pages: 1 });
  phone.headers = () => ({ "Content-Security-Policy": `script-src 'nonce-${count++}'` });
  expect(await phone.open()).toMatchObject({ pages: 2 });
  expect(await phone.open()).toMatchObject({ pages: 1 });
});

it("keeps its build while the phone is full, and deletes the incomplete new one", async () => {
  phone.deploy({ commitId: "second" });
  phone.isFull = true;
  const { settings, messages } = await phone.open();
  expect(settings?.app?.commitId).toBe("first");
  expect(messages).toEqual([question, expect.stringContaining("手机存储空间不足")]);
  expect(phone.storedBuilds).toEqual(["first"]);
  phone.isFull = false;
  expect(await running()).toBe("second");
});

it("deletes incomplete older builds before a download, but not those that another tab runs", async () => {
  phone.otherTabs = ["first"];
  phone.deploy({ commitId: "second" });
  await phone.open({ mostSteps: 25 });
  expect(phone.storedBuilds).toEqual(["first", "second"]);
  phone.deploy({ commitId: "third" });
  await phone.open({ mostSteps: 25 });
  // The download of "second" broke off, so it is gone, whereas "first" stays because another tab
  // runs it.
  expect(phone.storedBuilds).toEqual(["first", "third"]);
  await phone.open();
  expect(phone.storedBuilds).toEqual(["first", "third"]);
  phone.otherTabs = [];
  phone.deploy({ commitId: "fourth" });
  await phone.open();
  expect(phone.storedBuilds).toEqual(["fourth"]);
});
