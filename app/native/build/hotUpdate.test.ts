import { beforeEach, expect, it, vi } from "vitest";
import { hotUpdate, type SyncStatus } from "./hotUpdate";

const build = { commitId: "new", files: [{ path: "assets/app.js", size: 14, integrity: "sha256-abc=" }] };
const buttons = () => Array.from(document.querySelectorAll("button"), ({ textContent }) => textContent);
const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

beforeEach(() => {
  localStorage.clear();
  vi.stubGlobal("location", { origin: "https://app.example", href: "https://app.example/", reload: vi.fn<() => void>() });
  vi.spyOn(document, "baseURI", "get").mockReturnValue("https://app.example/");
});

/** The browser has no worker here, so that a new build comes with the next page. */
async function sync(offered: unknown, answer?: string, commitId = "old"): Promise<SyncStatus | undefined> {
  vi.stubGlobal("fetch", async (url: string | URL, { integrity }: RequestInit = {}) => {
    if (String(url).includes("/build.json")) return new Response(JSON.stringify(offered));
    if (integrity !== build.files[0]!.integrity) throw new TypeError("Failed to fetch");
    return new Response("console.log(1)");
  });
  hotUpdate.configure({ serverUrl: "https://updates.example", deploymentKey: "k", commitId });
  const statuses: SyncStatus[] = [];
  const done = hotUpdate.sync({ onStatus: (status) => statuses.push(status) });
  if (answer) await vi.waitFor(() => press(answer));
  await done;
  return statuses.at(-1);
}

it("installs only what the adviser wants and what has come unharmed from the app's own origin", async () => {
  const withFile = (changes: object) => ({ ...build, files: [{ ...build.files[0], ...changes }] });
  expect(await sync(build, "取消")).toBe("update ignored");
  expect(await sync(withFile({ integrity: "sha256-xyz=" }), "确定")).toBe("unknown error");
  expect(await sync(withFile({ path: "https://elsewhere.example/app.js" }), "确定")).toBe("unknown error");
  expect(await sync(withFile({ integrity: "crc32-abc=" }))).toBe("unknown error");
  expect(await sync("<html>")).toBe("unknown error");
  expect(location.reload).not.toHaveBeenCalled();
  expect(await sync(build, "确定")).toBe("update installed");
  expect(location.reload).toHaveBeenCalledOnce();
});

it("leaves no choice about a mandatory update", async () => {
  const done = sync({ ...build, isMandatory: true });
  await vi.waitFor(() => expect(buttons()).toEqual(["确定"]));
  press("确定");
  expect(await done).toBe("update installed");
});

it("offers neither the running build nor one that was installed and didn't come up", async () => {
  expect(await sync(build, undefined, "new")).toBe("up to date");
  expect(await sync(build, undefined, "")).toBe("up to date");
  await sync(build, "确定");
  expect(await sync(build)).toBe("up to date");
  expect(await sync({ ...build, commitId: "newer" }, "取消")).toBe("update ignored");
});
