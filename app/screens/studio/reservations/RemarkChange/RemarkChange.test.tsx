/*
 * Empties a remark and saves it twice, first against a failing reply and then against a successful
 * one.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { RemarkChange } from "./RemarkChange";

it("can save an empty remark, and keeps it after a failure", async () => {
  spaceOutTaps();
  await signIn();
  // The failure carries no `msg`, so the text 修改失败 can come only from the screen's fallback.
  const modify = vi.spyOn(api, "modifyBusinessAppoint").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  const appoint = { no: "YY2", memo: "带孩子", productInfo: { price: "11万元" } };
  await renderAsync(<RemarkChange appoint={appoint} />);
  const remark = dom.getByLabelText<HTMLTextAreaElement>("备注");
  expect(remark.value).toBe("带孩子");
  fireEvent.change(remark, { target: { value: "" } });

  const save = async () => {
    await press("保存&受理预约");
    await press("确定");
  };
  await save();
  dom.getByText("修改失败");
  expect(remark.value).toBe("");
  await save();
  // `lastCall` is the retry, which still sends the emptied remark as `comments`.
  expect(modify.mock.lastCall).toEqual([{ no: "YY2", comments: "", entId: 11, userId: 101 }]);
  dom.getByText("修改成功");
});
