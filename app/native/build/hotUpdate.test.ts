/*
 * Drives `hotUpdate` from outside, with `fetch` and `location` replaced and the dialogs answered
 * by clicking their buttons in the document. The `sync` helper acts as a fresh start: it
 * configures the updater, offers a build, gives the answers in order and returns the last status
 * reported. Files are served from `replies`, which a test changes before it syncs. The updater's
 * module state and its start timer outlive a single call, so the order of calls within a test
 * matters.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { hotUpdate, type SyncStatus } from "./hotUpdate";

/**
 * The size is the length of `console.log(1)`, 14 characters. The integrity is no real hash: the
 * `fetch` stub only compares it as text.
 */
const build = { commitId: "new", files: [{ path: "assets/app.js", size: 14, integrity: "sha256-abc=" }] };
const buttons = () => Array.from(document.querySelectorAll("button"), ({ textContent }) => textContent);
const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

/** The replies to the requests for files, in their order. The last one is repeated for all further requests. */
let replies: ((signal: AbortSignal, cache?: RequestCache) => Response)[];

beforeEach(() => {
  localStorage.clear();
  replies = [() => new Response("console.log(1)")];
  vi.stubGlobal("location", { origin: "https://app.example", href: "https://app.example/", reload: vi.fn<() => void>() });
  vi.spyOn(document, "baseURI", "get").mockReturnValue("https://app.example/");
});

/** Offers a build and presses the buttons in `answers`. There is no service worker here, so a reload installs the build. */
async function sync(offered: unknown, answers: string[] = [], commitId = "old"): Promise<SyncStatus | undefined> {
  vi.stubGlobal("fetch", async (url: string | URL, { integrity, signal, cache }: RequestInit = {}) => {
    // Serialized anew at each request, so a test can change the offered object between two checks.
    if (String(url).includes("/build.json")) return new Response(JSON.stringify(offered));
    // `install` needs a readable page from the server before it reloads.
    if (url === "/") return new Response('<script id="build-config">{}</script>');
    // Imitates the browser, whose `fetch` rejects when the content doesn't match the integrity.
    if (integrity !== build.files[0]!.integrity) throw new TypeError("Failed to fetch");
    return (replies.length > 1 ? replies.shift()! : replies[0]!)(signal!, cache);
  });
  // Also forgets an earlier refusal, so each call of this helper can offer the same build again.
  hotUpdate.configure({ serverUrl: "https://updates.example", deploymentKey: "k", commitId });
  const statuses: SyncStatus[] = [];
  const done = hotUpdate.sync({ onStatus: (status) => statuses.push(status) });
  // `press` throws while the button is missing, and `waitFor` repeats it until the dialog is
  // there.
  for (const answer of answers) await vi.waitFor(() => press(answer));
  await done;
  return statuses.at(-1);
}

it("installs a build only if the adviser agrees and its files are undamaged and from the app's own origin", async () => {
  const withFile = (changes: object) => ({ ...build, files: [{ ...build.files[0], ...changes }] });
  // Agrees to the update, then declines the second try after the download has failed.
  const refused = ["确定", "取消"];
  expect(await sync(build, ["取消"])).toBe("update ignored");
  expect(await sync(withFile({ integrity: "sha256-xyz=" }), refused)).toBe("unknown error");
  expect(await sync(withFile({ path: "https://elsewhere.example/app.js" }), refused)).toBe("unknown error");
  // No answers are given here, so the build must be rejected before any dialog opens. Otherwise
  // the call would wait forever.
  expect(await sync(withFile({ integrity: "crc32-abc=" }))).toBe("unknown error");
  expect(await sync("<html>")).toBe("unknown error");
  expect(location.reload).not.toHaveBeenCalled();
  expect(await sync(build, ["确定"])).toBe("update installed");
  expect(location.reload).toHaveBeenCalledOnce();
});

it("offers a refused build again only if the running one doesn't work", async () => {
  expect(await sync(build, ["取消"])).toBe("update ignored");
  const statuses: SyncStatus[] = [];
  // Calls `hotUpdate.sync` directly, because the helper would configure again and lose the
  // refusal.
  await hotUpdate.sync({ onStatus: (status) => statuses.push(status) });
  expect(statuses).toEqual(["checking for update", "update ignored"]);
  const done = hotUpdate.sync({ isInUse: true });
  await vi.waitFor(() => press("取消"));
  await done;
});

it("leaves no choice about a mandatory update", async () => {
  const done = sync({ ...build, isMandatory: true });
  await vi.waitFor(() => expect(buttons()).toEqual(["确定"]));
  press("确定");
  expect(await done).toBe("update installed");
});

/** Returns a reply that sends a piece every eight seconds. Without `hasEnd`, it stalls after the last piece. */
function slowly(signal: AbortSignal, pieces: string[], hasEnd = true): Response {
  const content = new ReadableStream({
    // Passes the abort on to the reader, which would otherwise wait forever for a stalled stream.
    start: (stream) => signal.addEventListener("abort", () => stream.error(new Error("aborted"))),
    async pull(stream) {
      const piece = pieces.shift();
      if (!piece && !hasEnd) return new Promise<void>(() => {});
      await new Promise((resolve) => setTimeout(resolve, 8000));
      // The stream has already failed by now, and adding to it or closing it would throw.
      if (signal.aborted) return undefined;
      return piece ? stream.enqueue(new TextEncoder().encode(piece)) : stream.close();
    },
  });
  return new Response(content);
}

it("aborts a stalled download and offers to try again", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // Only the first request stalls. The second try gets the default reply.
  replies.unshift((signal) => slowly(signal, [], false));
  const done = sync(build);
  await vi.waitFor(() => press("确定"));
  await vi.advanceTimersByTimeAsync(14_000);
  expect(buttons()).toEqual([]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(document.body.textContent).toContain("更新未完成请检查网络后重试");
  press("重试");
  expect(await done).toBe("update installed");
});

it("continues a slow download as long as data arrives", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  replies = [(signal) => slowly(signal, ["console", ".log(1)"])];
  const done = sync(build);
  await vi.waitFor(() => press("确定"));
  // The pieces arrive after 8 and 16 seconds and the stream closes after 24, longer in total than
  // the stalled download above was allowed, but with no gap over 8 seconds.
  await vi.advanceTimersByTimeAsync(25_000);
  expect(buttons()).toEqual([]);
  expect(await done).toBe("update installed");
});

it("loads a file again if the browser has cached an error for it", async () => {
  // Only a request that bypasses the cache succeeds. As the test never presses 重试, the download
  // has to repeat the request by itself.
  replies = [(_signal, cache) => (cache === "reload" ? new Response("console.log(1)") : new Response("", { status: 404 }))];
  expect(await sync(build, ["确定"])).toBe("update installed");
});

it("installs the server's current build when the adviser tries again", async () => {
  const offered = { commitId: "withdrawn", files: [{ ...build.files[0], path: "https://elsewhere.example/app.js" }] };
  const done = sync(offered, ["确定"]);
  await vi.waitFor(() => expect(buttons()).toContain("重试"));
  // The second try checks again, and so gets this build instead of the withdrawn one.
  Object.assign(offered, build);
  press("重试");
  expect(await done).toBe("update installed");
});

it("offers a new build if the running one doesn't start", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  await sync(build, ["取消"]);
  // The start timer fires, clears the refusal and syncs by itself.
  await vi.advanceTimersByTimeAsync(30_000);
  await vi.waitFor(() => press("取消"));

  await sync(build, ["取消"]);
  // Stops the timer before its first `await`, so the promise needn't be awaited.
  void hotUpdate.notifyAppReady();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(buttons()).toEqual([]);
});

it("offers neither the running build nor one that has failed to start twice", async () => {
  expect(await sync(build, [], "new")).toBe("up to date");
  expect(await sync(build, [], "")).toBe("up to date");
  // Each installation raises the build's count by one, and nothing reports a successful start.
  // After two, the count reaches the limit of 2.
  await sync(build, ["确定"]);
  await sync(build, ["确定"]);
  expect(await sync(build)).toBe("up to date");
  // Attempts are counted per id, so another build is still offered.
  expect(await sync({ ...build, commitId: "newer" }, ["取消"])).toBe("update ignored");
});
