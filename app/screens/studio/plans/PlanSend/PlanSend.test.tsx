import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import type { LightBoxToOpen } from "@/navigation/Navigator";
import { api } from "@/net/api";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { PlanSend } from "./PlanSend";
import { RemarkBox, type RemarkBoxParams } from "./RemarkBox";

it("sends a plan with a remark to the selected customers, and keeps both after a failure", async () => {
  await signIn();
  const list = [
    { id: 1, investorId: 501, name: "王建国" },
    { id: 2, investorId: 502, name: "赵淑芬" },
  ];
  vi.spyOn(api, "searchInvested").mockResolvedValue({ success: true, data: { list } });
  const send = vi.spyOn(api, "sendAssets").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  const showLightBox = vi.fn<(box: LightBoxToOpen) => void>();
  const dismissLightBox = vi.fn<() => void>();
  const navigator = fakeNavigator({ showLightBox, dismissLightBox });
  await renderAsync(<PlanSend data={{ id: 7 }} navigator={navigator} />);
  spaceOutTaps();

  const remark = () => dom.getByLabelText<HTMLTextAreaElement>("备注");
  /** Presses `choice` in the dialog that opened last, and returns the dialog's remark. */
  const answer = async (choice: "取消" | "确定", typed?: string) => {
    const { screen, props } = showLightBox.mock.lastCall![0];
    expect(screen).toBe(screenName.LIGHT_BOX_STRATEGY_INVESTOR_SEND);
    const box = render(<RemarkBox navigator={navigator} {...(props as RemarkBoxParams)} />);
    if (typed) fireEvent.change(remark(), { target: { value: typed } });
    const { value } = remark();
    await press(box.getAllByText(choice).at(-1)!);
    box.unmount();
    return value;
  };

  const confirm = dom.getByRole<HTMLButtonElement>("button", { name: "确定" });
  expect(confirm.disabled).toBe(true);
  await press(/^赵淑芬/);
  expect(dom.getByRole("button", { pressed: true }).textContent).toMatch(/^赵淑芬/);
  await press(/^王建国/);
  await press("确定");
  await answer("取消", "不发了");
  expect(send).not.toHaveBeenCalled();

  await press("确定");
  expect(await answer("确定", "请过目")).toBe("请过目");
  dom.getByText("发送失败");
  await press("确定");
  expect(await answer("确定")).toBe("请过目");
  dom.getByText("发送成功");
  expect(confirm.disabled).toBe(true);
  const sent = { faId: 101, investors: [502, 501], assetsTemplateId: 7, customerMessage: "请过目" };
  expect(send.mock.calls).toEqual([[sent], [sent]]);
  expect(dismissLightBox).toHaveBeenCalledTimes(3);
});
