import { expect, it, vi } from "vitest";
import { withForwarding } from "../http/forwards";
import siteScript from "./site.js?raw";

it("passes a page on without the adviser's token, whatever its article calls its own parts", async () => {
  history.replaceState(null, "", "?value=7&token=t&tokens=t");
  const article = `<section class="article"><div class="forward">更多</div><p class="requests">正文</p></section>`;
  document.body.innerHTML = withForwarding(`${article}<footer></footer>`, { viewId: 7, shareId: "s", visitorId: 1, time: 0, seconds: 1 });
  const fetch = vi.fn<() => Promise<Response>>(async () => Response.json({ shareId: "friends" }));
  vi.stubGlobal("fetch", fetch);
  vi.stubGlobal("sendMsg", vi.fn());
  // oxlint-disable-next-line no-new-func -- as the page runs it
  new Function(siteScript)();

  document.querySelector("button")!.click();
  await vi.waitFor(() => expect(document.querySelector("a")?.href).toMatch(/\?value=7&parentId=friends&sharePId=friends$/));
  expect(fetch).toHaveBeenCalledWith("/forward", { method: "POST", body: '{"viewId":"7"}' });
  expect(document.querySelector("p")!.hidden).toBe(false);
});
