import { beforeEach, expect, it, vi } from "vitest";
import { hotUpdate, type SyncStatus } from "./hotUpdate";

const build = { commitId: "new", files: [{ path: "assets/app.js", size: 14, integrity: "sha256-abc=" }] };
const buttons = () => Array.from(document.querySelectorAll("button"), ({ textContent }) => textContent);
const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

/** The replies to the requests for files; the last one goes for all further requests. */
let replies: ((signal: AbortSignal) => Response)[];

beforeEach(() => {
  localStorage.clear();
  replies = [() => new Response("console.log(1)")];
  vi.stubGlobal("location", { origin: "https://app.example", href: "https://app.example/", reload: vi.fn<() => void>() });
  vi.spyOn(document, "baseURI", "get").mockReturnValue("https://app.example/");
});

/** The browser has no worker here, so that a new build comes with the next page. */
async function sync(offered: unknown, answers: string[] = [], commitId = "old"): Promise<SyncStatus | undefined> {
  vi.stubGlobal("fetch", async (url: string | URL, { integrity, signal }: RequestInit = {}) => {
    if (String(url).includes("/build.json")) return new Response(JSON.stringify(offered));
    if (url === "/") return new Response('<script id="build-config">{}</script>');
    if (integrity !== build.files[0]!.integrity) throw new TypeError("Failed to fetch");
    return (replies.length > 1 ? replies.shift()! : replies[0]!)(signal!);
  });
  hotUpdate.configure({ serverUrl: "https://updates.example", deploymentKey: "k", commitId });
  const statuses: SyncStatus[] = [];
  const done = hotUpdate.sync({ onStatus: (status) => statuses.push(status) });
  // oxlint-disable-next-line no-await-in-loop -- one question after the other
  for (const answer of answers) await vi.waitFor(() => press(answer));
  await done;
  return statuses.at(-1);
}

it("installs only what the adviser wants and what has come unharmed from the app's own origin", async () => {
  const withFile = (changes: object) => ({ ...build, files: [{ ...build.files[0], ...changes }] });
  const refused = ["确定", "取消"];
  expect(await sync(build, ["取消"])).toBe("update ignored");
  expect(await sync(withFile({ integrity: "sha256-xyz=" }), refused)).toBe("unknown error");
  expect(await sync(withFile({ path: "https://elsewhere.example/app.js" }), refused)).toBe("unknown error");
  expect(await sync(withFile({ integrity: "crc32-abc=" }))).toBe("unknown error");
  expect(await sync("<html>")).toBe("unknown error");
  expect(location.reload).not.toHaveBeenCalled();
  expect(await sync(build, ["确定"])).toBe("update installed");
  expect(location.reload).toHaveBeenCalledOnce();
});

it("leaves no choice about a mandatory update", async () => {
  const done = sync({ ...build, isMandatory: true });
  await vi.waitFor(() => expect(buttons()).toEqual(["确定"]));
  press("确定");
  expect(await done).toBe("update installed");
});

it("gives up a download on which nothing moves, says so and offers to try again", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const stalled = (signal: AbortSignal) =>
    new ReadableStream({ start: (stream) => signal.addEventListener("abort", () => stream.error(new Error("aborted"))) });
  replies.unshift((signal) => new Response(stalled(signal)));
  const done = sync(build);
  await vi.waitFor(() => press("确定"));
  await vi.advanceTimersByTimeAsync(14_000);
  expect(buttons()).toEqual([]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(document.body.textContent).toContain("更新未完成请检查网络后重试");
  press("重试");
  expect(await done).toBe("update installed");
});

it("offers neither the running build nor one that has failed to start twice", async () => {
  expect(await sync(build, [], "new")).toBe("up to date");
  expect(await sync(build, [], "")).toBe("up to date");
  await sync(build, ["确定"]);
  await sync(build, ["确定"]);
  expect(await sync(build)).toBe("up to date");
  expect(await sync({ ...build, commitId: "newer" }, ["取消"])).toBe("update ignored");
});
