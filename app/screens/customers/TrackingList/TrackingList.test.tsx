import { act, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { renderAsync, mockCall } from "@tests/support/screens";
import { TrackingList } from "./TrackingList";

const texts = () => dom.getAllByRole("article").map(({ textContent }) => textContent);

it("shows a welcome text if there are no records, and the first record as soon as it is saved", async () => {
  const load = vi.fn<typeof api.getCommunicationList>().mockResolvedValue({ success: true, data: [] });
  mockCall("getCommunicationList", load);
  await renderAsync(<TrackingList />);
  expect(texts()).toEqual(["今天系统 | 欢迎使用沟通记录点击右上角的加号添加我的第一条沟通记录"]);

  const record = { id: 1, customerId: 1002, customerName: "", communicationTime: null, communicationContent: "下周三到访" };
  load.mockResolvedValue({ success: true, data: [record] });
  await act(async () => invalidate("getCommunicationList"));
  expect(texts()).toEqual(["-下周三到访客户 未实名"]);
});
