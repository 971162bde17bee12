/*
 * Runs whole syncs against a faked server and page, and judges each by its last status. The helper
 * `sync` configures the running build, serves the offered one and presses a button of the dialog
 * if an answer is given. Syncs within a test share what the phone has stored, so their order
 * matters.
 */
import { createHash } from "node:crypto";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { hotUpdate, type SyncStatus } from "./hotUpdate";

const code = "console.log(1)";
/**
 * The code is plain ASCII, so its length in characters is also its size in bytes.
 */
const build = { commitId: "new", digest: createHash("sha256").update(code).digest("hex"), size: code.length, files: ["assets/app.js"] };
const dialog = { title: "", message: "发现有新版本，需要更新", install: "确定", ignore: "取消" };
const buttons = () => Array.from(document.querySelectorAll("button"), ({ textContent }) => textContent);
const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

beforeEach(() => {
  localStorage.clear();
  // A fake `reload` lets the test go on after an installation and count the calls.
  vi.stubGlobal("location", { origin: "https://app.example", href: "https://app.example/", reload: vi.fn<() => void>() });
  vi.spyOn(document, "baseURI", "get").mockReturnValue("https://app.example/");
});

afterEach(() => vi.unstubAllGlobals());

async function sync(offered: unknown, answer?: string, commitId = "old"): Promise<SyncStatus | undefined> {
  // Any address other than that of build.json gets the same code, whatever file is asked for.
  vi.stubGlobal("fetch", async (url: string | URL) => new Response(String(url).includes("/build.json") ? JSON.stringify(offered) : code));
  hotUpdate.configure({ serverUrl: "https://updates.example", deploymentKey: "k", commitId });
  const statuses: SyncStatus[] = [];
  const done = hotUpdate.sync({ dialog, onStatus: (status) => statuses.push(status), onProgress: () => {} });
  // `press` throws while the dialog isn't there yet, and `waitFor` tries again until it is.
  if (answer) await vi.waitFor(() => press(answer));
  await done;
  return statuses.at(-1);
}

it("installs only what the adviser wants and what has come unharmed from the app's own origin", async () => {
  expect(await sync(build, "取消")).toBe("update ignored");
  expect(await sync({ ...build, digest: "0".repeat(64) }, "确定")).toBe("unknown error");
  expect(await sync({ ...build, files: ["https://elsewhere.example/app.js"] }, "确定")).toBe("unknown error");
  // Needs no answer, because the check fails before the dialog would open.
  expect(await sync("<html>")).toBe("unknown error");
  expect(location.reload).not.toHaveBeenCalled();
  // Comes last, because installing stores the id "new", and `check` would then no longer offer
  // this build.
  expect(await sync(build, "确定")).toBe("update installed");
  expect(location.reload).toHaveBeenCalledOnce();
});

it("leaves no choice about a mandatory update", async () => {
  // Not awaited yet, since the sync can't end before the button is pressed.
  const done = sync({ ...build, isMandatory: true });
  await vi.waitFor(() => expect(buttons()).toEqual(["确定"]));
  press("确定");
  expect(await done).toBe("update installed");
});

it("offers neither the running build nor one that was installed and didn't come up", async () => {
  expect(await sync(build, undefined, "new")).toBe("up to date");
  expect(await sync(build, undefined, "")).toBe("up to date");
  // The running build stays "old" and `notifyAppReady` isn't called, so the stored id "new" marks
  // a build that didn't come up.
  await sync(build, "确定");
  expect(await sync(build)).toBe("up to date");
  expect(await sync({ ...build, commitId: "newer" }, "取消")).toBe("update ignored");
});
