import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { adviser, renderAsync, signIn } from "@tests/support/screens";
import { ActivitySignUps } from "./ActivitySignUps";

it("opens the activity of a sign-up by its `acNo`", async () => {
  await signIn();
  vi.spyOn(api, "signupRecordMy").mockResolvedValue({ success: true, data: [{ id: 7, acNo: "HD1", acName: "亲子财商营" }] });
  const push = vi.spyOn(ActivitySignUps.prototype, "pushModal").mockReturnValue();
  await renderAsync(<ActivitySignUps customerId={1001} />);
  fireEvent.click(dom.getByRole("button", { name: /亲子财商营/ }));
  const activity = expect.objectContaining({ no: "HD1", name: "亲子财商营" });
  expect(push.mock.calls).toEqual([[screenName.DISCOVERY_ACTIVITY_DETAIL, { activity, context: { user: adviser, token: "t" } }]]);
});
