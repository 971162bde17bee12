import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { ShortVideo } from "@/net/records/ShortVideo";
import { renderCard } from "../../engine/renderCard";
import { ShortVideoCard } from "./ShortVideoCard";

const video = (id: number, title: string): ShortVideo => ({ id, title, sVideos: [{ fullUrl: `https://films/${id}.mp4` }] });
const [first, second, third] = [video(1, "黄金&利率=?"), video(2, "压岁钱"), video(3, "信托")] as const;
const config = { _name: "ShortVideo", title: { text: "短视频" } };

it("shows the first two videos, and opens one by an address with its full title", async () => {
  vi.spyOn(api, "getShortVideos").mockResolvedValue({ success: true, data: [first, second, third] });
  const { opened } = renderCard(ShortVideoCard, config);
  fireEvent.click(await dom.findByRole("button", { name: first.title }));
  expect(dom.queryByText("信托")).toBeNull();
  fireEvent.click(dom.getByRole("button", { name: "短视频更多" }));

  expect(opened()).toMatchObject([
    [screenName.SHORT_VIDEO_DETAIL, { id: 1 }],
    [screenName.H5SCREEN, {}],
  ]);
  const [film, list] = opened().map(([, props]) => new URL((props as { source: { uri: string } }).source.uri).searchParams);
  expect(Object.fromEntries(film!)).toEqual({ id: "1", title: first.title, token: "a token", isRn: "1" });
  expect(list!.get("token")).toBe("a token");
});

it.each<[what: string, data: ShortVideo[]]>([
  ["one video", [first]],
  ["two videos, one of them without a recording", [first, { ...second, sVideos: [] }, third]],
])("disappears with %s", async (_what, data) => {
  const load = vi.spyOn(api, "getShortVideos").mockResolvedValue({ success: true, data: [first, second] });
  const { container, refresh, messages } = renderCard(ShortVideoCard, config);
  await dom.findByText("压岁钱");
  load.mockResolvedValue({ success: false, msg: "服务繁忙" });
  await refresh();
  dom.getByText("压岁钱");
  expect(messages()).toEqual(["服务繁忙"]);
  load.mockResolvedValue({ success: true, data });
  await refresh();
  expect(container.innerHTML).toBe("");
});
