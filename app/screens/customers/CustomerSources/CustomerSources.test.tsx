import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { CustomerSources, type CustomerSourcesParams } from "./CustomerSources";

it("searches when Enter is pressed, and returns the chosen source", async () => {
  const sources = Array.from({ length: 20 }, (_, index) => ({ id: index + 1, name: `来源${index + 1}` }));
  const load = vi.spyOn(api, "getCustomerChannelList").mockResolvedValue({ success: true, data: sources, results: 20 });
  const back = vi.spyOn(CustomerSources.prototype, "back").mockReturnValue();
  const choose = vi.fn<CustomerSourcesParams["doSetChannel"]>();
  await renderAsync(<CustomerSources doSetChannel={choose} />);
  const field = dom.getByLabelText("请输入来源名称");
  fireEvent.change(field, { target: { value: "推荐" } });
  expect(load).toHaveBeenCalledOnce();
  await act(async () => void fireEvent.keyDown(field, { key: "Enter" }));
  expect(load.mock.calls.map(([query]) => query?.name)).toEqual(["", "推荐"]);

  fireEvent.click(dom.getByText("来源2"));
  expect(choose.mock.calls).toEqual([[sources[1]]]);
  expect(back).toHaveBeenCalledOnce();
});

it("loads the next page again after it has failed", async () => {
  const sources = Array.from({ length: 20 }, (_, index) => ({ id: index + 1, name: `来源${index + 1}` }));
  const load = vi.spyOn(api, "getCustomerChannelList").mockResolvedValueOnce({ success: true, data: sources, results: 45 });
  load.mockResolvedValue({ success: false, msg: "服务繁忙" });
  render(<CustomerSources doSetChannel={() => {}} />);
  const rows = (await dom.findByText("来源1")).closest("[class*=area]")!;
  for (const scrollTop of [1e5, 1e5 + 1]) {
    fireEvent.touchStart(rows);
    await act(async () => void fireEvent.scroll(rows, { target: { scrollTop } }));
  }
  expect(load.mock.calls.map(([query]) => (query as { pageNo: number }).pageNo)).toEqual([1, 2, 2]);
});
