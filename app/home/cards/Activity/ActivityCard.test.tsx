import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { fakeFetch } from "@/net/fakeFetch";
import { context, renderCard } from "../../engine/renderCard";
import { ActivityCard } from "./ActivityCard";

it("opens an activity, opens the full list from the whole heading, and keeps its data after a failure", async () => {
  const activity = { no: "HD1", name: "亲子财商营" };
  const load = vi.spyOn(api, "getRecommendActivity").mockResolvedValue({ success: true, data: [activity] });
  const { opened, messages, refresh } = renderCard(ActivityCard, { _name: "Activity", title: { text: "推荐活动" } });
  fireEvent.click(await dom.findByRole("button", { name: "亲子财商营" }));
  fireEvent.click(dom.getByRole("heading", { name: "推荐活动" }));
  expect(opened()).toEqual([
    [screenName.DISCOVERY_ACTIVITY_DETAIL, { activity, context }],
    [screenName.DISCOVERY_ACTIVITY_LIST, { title: "活动", ...context }],
  ]);

  for (const reply of [{ success: false, msg: "服务繁忙" }, { success: true }]) {
    load.mockResolvedValue(reply);
    await refresh();
    dom.getByText("亲子财商营");
  }
  load.mockRestore();
  fakeFetch({ code: 0 });
  await refresh();
  dom.getByText("亲子财商营");
  expect(messages()).toEqual([]);
});
