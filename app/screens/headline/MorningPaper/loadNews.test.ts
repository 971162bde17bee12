/*
 * Checks both sources of the news: the paper's public address and the server. Each test queues
 * replies on the two mocks, then looks at the result and at how often a source was called.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import { loadNews } from "./loadNews";

const news = [{ id: "U1", type: "OVERVIEW" }];
const fetchPage = vi.fn<typeof api.getRaw>();
const callServer = vi.fn<typeof api.getHeadlineJsonByApi>();

beforeEach(() => {
  // `mockReset` returns the mock itself, so each test starts without the calls and queued replies
  // of the previous one.
  vi.spyOn(api, "getRaw").mockImplementation(fetchPage.mockReset());
  vi.spyOn(api, "getHeadlineJsonByApi").mockImplementation(callServer.mockReset());
});

/**
 * Only `undefined` selects the default address; an empty string is passed on as it is.
 */
const load = (json: string | undefined = "https://pages.example/1.json") => loadNews({ id: 1, json });

it("loads the news again until the reply is a list", async () => {
  // The three replies are a failed call, a body that isn't JSON, and a list. The `null` in the
  // list must be dropped.
  fetchPage.mockResolvedValueOnce({ success: false, msg: "Failed to fetch" });
  fetchPage.mockResolvedValueOnce(new Response("<h1>503</h1>"));
  fetchPage.mockResolvedValueOnce(Response.json([null, ...news]));
  expect(await load()).toMatchObject({ success: true, data: news });
  expect(callServer).not.toHaveBeenCalled();
});

it("uses the server's news if the address doesn't reply in time", async () => {
  const limit = new AbortController();
  // The first signal is the one that `loadNews` gets for all its tries; later ones never abort.
  vi.spyOn(AbortSignal, "timeout").mockReturnValueOnce(limit.signal).mockReturnValue(new AbortController().signal);
  // Brings back the real `getRaw`, so that the signal travels through it to `fetch`.
  vi.mocked(api.getRaw).mockRestore();
  const fetch = vi.spyOn(globalThis, "fetch");
  fetch.mockImplementation((_, init) => new Promise((_resolve, reject) => init!.signal!.addEventListener("abort", reject)));
  callServer.mockResolvedValue({ success: true, param: news });
  const loading = load();
  // `loading` is awaited only after this, since the pending request ends by the abort alone.
  limit.abort();
  expect(await loading).toMatchObject({ success: true, data: news });
  expect(fetch).toHaveBeenCalledOnce();
});

it("uses the server's news after three failed tries, or if the paper has no valid address", async () => {
  // Creates a new response for each try, because a body can be read only once.
  fetchPage.mockImplementation(async () => Response.json({ msg: "busy" }));
  callServer.mockResolvedValue({ success: true, param: news });
  expect(await load()).toMatchObject({ success: true, data: news });
  expect(fetchPage).toHaveBeenCalledTimes(3);
  for (const address of ["", "javascript:alert(1)"]) expect(await load(address)).toMatchObject({ success: true });
  expect(fetchPage).toHaveBeenCalledTimes(3);

  // A successful reply without a list counts as a failure too.
  callServer.mockResolvedValue({ success: true });
  expect(await load()).toMatchObject({ success: false, msg: "获取早报数据失败" });
});
