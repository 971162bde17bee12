import { beforeEach, expect, it, vi } from "vitest";
import { GrowingIO } from "@/native/GrowingIO";
import { global } from "./global";
import { track, type TrackRecord } from "./track";

beforeEach(() => {
  global.currentVisibleName = "home";
  vi.spyOn(GrowingIO, "track").mockReturnValue();
});

const config = { _name: "Grid", title: { text: "常用" }, apps: [{}, {}], template: "a", count: 3 };

it.each([
  [
    { config, title: "客户", position: 0, action: "action://x" },
    "",
    "grid",
    { app_name: "客户", app_position: 1, action: "action://x", card_title: "常用", card_item_numbers: 2, template: "a", page: "home" },
  ],
  [
    { config: { _name: "ranks" }, action: "action://market/talent/detail" },
    "today",
    "ranks_today",
    { action: "action://market/talent/detail" },
  ],
  [
    { config: { _name: "ActivityNotifcation" }, isNew: true },
    undefined,
    "activitynotifcation",
    { unread_status: true, card_item_numbers: 0 },
  ],
  [
    { config: { _name: "Feed" }, categoryList: [{ name: "图文" }, { name: "视频" }], selectedCategoryIndex: 1, item: { media: "LIVE" } },
    "get_customer",
    "feed_get_customer",
    { content_type: "视频", circle_content_type: "LIVE", content_title: "", action: "", author: "" },
  ],
  [
    {
      config: { _name: "Service", titles: [{ id: "INS_SERVICE", text: "保险" }] },
      item: { serviceType: "INS_SERVICE", data: { name: "寿险", categoryId: 7 } },
    },
    "content",
    "service_content",
    { product_type: 7, content_title: "寿险", content_type: "保险", action: "INS_SERVICE" },
  ],
] as [TrackRecord, string | undefined, string, object][])("reports %j with the suffix %j as %s", (record, suffix, name, properties) => {
  track.point(record, suffix);
  expect(GrowingIO.track).toHaveBeenCalledExactlyOnceWith(name, properties);
});

it("reports nothing without a record or for an unknown event", () => {
  track.point(undefined);
  track.point({ config: { _name: "toString" } });
  expect(GrowingIO.track).not.toHaveBeenCalled();
});
