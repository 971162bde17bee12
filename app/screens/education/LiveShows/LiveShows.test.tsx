import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { LiveShows } from "./LiveShows";

it.each<[reply: Awaited<ReturnType<typeof api.liveShowCategories>>, tabs: string[], queries: object[], message?: string]>([
  [{ success: true, data: [{ name: "全部" }, { id: 3, name: "保障" }] }, ["全部", "保障"], [{}, { kroCategoryId: 3 }]],
  [{ success: true, data: [] }, [], [{}]],
  [{ success: false }, [], [{}], "分类获取失败"],
])("has a tab for each category, or lists all shows if there is none: %j", async (reply, tabs, queries, message) => {
  vi.spyOn(api, "liveShowCategories").mockResolvedValue(reply);
  const list = vi.spyOn(api, "liveShowList").mockResolvedValue({ success: true, data: [{ id: 5, title: "信托答疑" }] });
  await renderAsync(<LiveShows />);
  await dom.findAllByRole("button", { name: /信托答疑/ });
  expect(dom.queryAllByRole("tab").map(({ textContent }) => textContent)).toEqual(tabs);
  expect(list.mock.calls.map(([sent]) => sent)).toEqual(queries.map((query) => ({ pageNo: 1, pageSize: 20, token: null, ...query })));
  if (message) dom.getByText(message);
});
