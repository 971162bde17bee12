/*
 * Checks two detail screens that start from an item handed over by the caller and then load
 * current figures. The item and the replies carry different numbers, so the text on the screen
 * reveals which source is shown.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { ForwardDetail } from "../ForwardDetail/ForwardDetail";
import { ShareDetail } from "./ShareDetail";

/**
 * One visitor is the figure known beforehand. The replies below say 2 and 0.
 */
const item = { shareId: "s1", nickname: "周雅琴", receiverNumber: 1, header: { title: "稳盈一号", respondent: { realm: "PRODUCT" } } };

it("shows the share's current figures, and opens its visitors", async () => {
  const visitor = { nickname: "陈立群", unionid: "union7", wechatInfoId: "7" };
  const load = vi.spyOn(api, "getAlarmShareSelfDetail");
  load.mockResolvedValue({ success: true, param: { receiverNumber: 2, shareNumber: 3, shareDetailModels: { content: [visitor] } } });
  const open = vi.spyOn(ShareDetail.prototype, "pushModal").mockReturnValue();
  await renderAsync(<ShareDetail item={item} />);
  // Also proves that there was a single request, since the arrays must have the same length.
  expect(load.mock.calls).toMatchObject([[{ shareId: "s1", page: 0, pageSize: 20 }]]);
  dom.getByText("访客人数：2");
  dom.getByText("转发次数：3");

  fireEvent.click(dom.getByText("陈立群"));
  // The visitor's `nickname` and `wechatInfoId` arrive under other names, `nickName` and
  // `wechatId`.
  expect(open.mock.calls).toMatchObject([
    [screenName.LEADS_TRACK_DETAIL, { customer: { nickName: "陈立群", unionid: "union7", wechatId: "7" } }],
  ]);
});

it("keeps the known figures of a forward until new ones have loaded, and reloads when 暂无转发信息 is pressed", async () => {
  // Only the first load fails, so the 1 below can come from nothing but the item.
  const load = vi.spyOn(api, "getAlarmShareOtherDetail").mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await renderAsync(<ForwardDetail item={item} />);
  dom.getByText("访客人数：1");
  // A loaded 0 must replace the known 1 and not count as a missing value.
  load.mockResolvedValue({ success: true, param: { receiverNumber: 0, shareDetailModels: { content: [] } } });
  await press(dom.getByText("点击重试"));
  dom.getByText("访客人数：0");
  await press(dom.getByText("暂无转发信息"));
  // The first load, the retry and the press on the empty list make three.
  expect(load).toHaveBeenCalledTimes(3);
});
