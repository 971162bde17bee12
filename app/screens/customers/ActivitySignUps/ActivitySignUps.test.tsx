import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import { userStorage } from "@/storage/userStorage";
import { ActivitySignUps } from "./ActivitySignUps";

afterEach(cleanup);

it("opens the activity by its own number, which a sign-up has under another name", async () => {
  const user = { token: "t", id: 101 } as User;
  await userStorage.saveUser(user);
  vi.spyOn(api, "signupRecordMy").mockResolvedValue({ success: true, data: [{ id: 7, acNo: "HD1", acName: "亲子财商营" }] });
  const push = vi.spyOn(ActivitySignUps.prototype, "pushModal").mockReturnValue();
  await act(async () => render(<ActivitySignUps customerId={1001} />));
  fireEvent.click(dom.getByRole("button", { name: /亲子财商营/ }));
  const activity = expect.objectContaining({ no: "HD1", name: "亲子财商营" });
  expect(push.mock.calls).toEqual([[screenName.DISCOVERY_ACTIVITY_DETAIL, { activity, context: { user, token: "t" } }]]);
});
