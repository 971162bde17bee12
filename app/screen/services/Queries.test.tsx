import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import type { ApiResult } from "@/net/call";
import { invalidate } from "@/net/liveData";
import { addPendingSave } from "@/net/pendingSaves";
import { dependsOn } from "@/net/sourceCalls";
import { renderAsync, fakeNavigator } from "@tests/support/screens";
import { Screen } from "../Screen";

type Load = () => Promise<ApiResult<string>>;

const lost = { success: false, msg: "Failed to fetch" };
const busy = { success: false, msg: "服务繁忙", code: 1 };
const loadName = vi.fn<Load>();
const loadTotal = vi.fn<Load>();
const loadHint = vi.fn<Load>();

class Page extends Screen {
  readonly name = this.requiredQuery(() => {
    dependsOn("getCustomerInfo");
    return loadName();
  });
  readonly total = this.query(() => {
    dependsOn("getReservationSummary");
    return loadTotal();
  });
  readonly hint = this.silentQuery(loadHint);

  override renderBody() {
    return (
      <p>
        {this.name.data}有{this.total.data ?? "-"}笔
      </p>
    );
  }
}

const page = createRef<Page>();
const body = () => dom.queryByRole("alert")?.textContent ?? dom.getByText(/有.*笔/).textContent;
const message = () => document.querySelector("body > output")?.textContent ?? "";
const reload = (...names: Parameters<typeof invalidate>) => act(async () => invalidate(...names));

beforeEach(() => {
  loadName.mockReset().mockResolvedValue({ success: true, data: "陈静" });
  loadTotal.mockReset().mockResolvedValue({ success: true, data: "3" });
  loadHint.mockReset().mockResolvedValue(busy);
});

it("shows an error in the body's place only while required data are missing", async () => {
  loadName.mockResolvedValueOnce(lost);
  await renderAsync(<Page ref={page} />);
  await act(async () => fireEvent.click(dom.getByRole("button", { name: /^网络连接失败，.*点击重试$/ })));
  expect(body()).toBe("陈静有3笔");
  loadName.mockResolvedValue(busy);
  await reload("getCustomerInfo");
  expect([body(), message()]).toEqual(["陈静有3笔", ""]);
  loadName.mockResolvedValue({ success: true });
  await reload("getCustomerInfo");
  expect(body()).toBe("内容已失效");
});

it("shows nothing in the body's place before the first reply, and no message beside its error", async () => {
  let refuse = () => {};
  loadName.mockReturnValueOnce(new Promise((reply) => (refuse = () => reply(busy))));
  await renderAsync(<Page />);
  expect(body()).toBe("有3笔");
  await act(async () => refuse());
  expect([body(), message()]).toEqual(["服务繁忙点击重试", ""]);
});

it("shows the error of the first request for further data, and repeats a lost one without a message", async () => {
  loadTotal.mockResolvedValueOnce({ ...lost, msg: "汇总加载失败" }).mockResolvedValueOnce({ ...lost, msg: "再次失败" });
  await renderAsync(<Page />);
  expect([body(), message()]).toEqual(["陈静有-笔", "汇总加载失败"]);
  await act(async () => retryAll());
  expect(message()).toBe("汇总加载失败");
  await act(async () => retryAll());
  expect(body()).toBe("陈静有3笔");
  expect(loadName).toHaveBeenCalledOnce();
});

it("returns only current data for a form, and none once the adviser has gone on", async () => {
  const navigator = fakeNavigator();
  await renderAsync(<Page ref={page} navigator={navigator} />);
  const current = () => act(() => page.current!.loadCurrentData(page.current!.name));
  loadName.mockResolvedValueOnce(busy).mockResolvedValueOnce(busy);
  await reload("getCustomerInfo");
  expect([await current(), message()]).toEqual([undefined, "服务繁忙"]);
  expect(await current()).toBe("陈静");
  navigator.isInFront = () => false;
  expect(await current()).toBeUndefined();
});

it("opens a form only after the pending saves that change its data, but doesn't wait for other saves", async () => {
  await renderAsync(<Page ref={page} />);
  const ends: (() => void)[] = [];
  for (const name of ["getReservationSummary", "getCustomerInfo"] as const) {
    void addPendingSave([name], new Promise<void>((end) => ends.push(end)));
  }
  const opened = vi.fn<(name?: string) => void>();
  await act(async () => void page.current!.loadCurrentData(page.current!.name).then(opened));
  expect(opened).not.toHaveBeenCalled();
  await act(async () => ends[1]!());
  expect(opened).toHaveBeenCalledWith("陈静");
  ends[0]!();
});
