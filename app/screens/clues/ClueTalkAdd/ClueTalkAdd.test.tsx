import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { press, tapUnhurried } from "@tests/support/screens";
import { ClueTalkAdd } from "./ClueTalkAdd";

/** The question lies over the form, which may have a button of the same name. */
async function save() {
  await press("保存");
  await press(dom.getAllByText("确定").at(-1)!);
}

it("keeps what was refused, and tells the opener of a stored talk, also when the form was left meanwhile", async () => {
  tapUnhurried();
  let answer = (_reply: { success: boolean }) => {};
  const add = vi
    .spyOn(api, "addClueInvestorTracking")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const told = vi.fn<() => void>();
  const { unmount } = render(<ClueTalkAdd investorId="900001" investorName="" refreshCustomerCommunication={told} />);
  fireEvent.change(dom.getByLabelText("沟通内容"), { target: { value: "下周三到访" } });
  await save();
  dom.getByText("服务繁忙");
  expect(told).not.toHaveBeenCalled();

  await press(/提醒时间/);
  await press(dom.getAllByText("确定").at(-1)!);
  await save();
  const tracking = { investorId: "900001", status: "PUBLISHED", description: "下周三到访" };
  const timeNotified = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/);
  expect(add.mock.calls).toEqual([[{ timeNotified: null, tracking }], [{ timeNotified, tracking }]]);
  unmount();
  await act(async () => answer({ success: true }));
  expect(told).toHaveBeenCalledOnce();
});
