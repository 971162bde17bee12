/*
 * Mocks the server's reply to check that an equal version brings up no dialog and that two checks
 * at once offer a newer one.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { linking } from "@/native/linking";
import { api } from "@/net/api";
import { checkAppVersion } from "./checkAppVersion";

it("offers only a newer version, and once for simultaneous checks", async () => {
  const mockVersion = (version: string) =>
    vi.spyOn(api, "checkVersion").mockResolvedValue({ success: true, data: { version, status: 1, appurl: "https://app.example" } });
  env.version = "3.2.9";
  mockVersion("3.2.9");
  await checkAppVersion();
  expect(dom.queryByRole("alertdialog")).toBeNull();
  // Compared as text, "3.2.10" would come before "3.2.9".
  mockVersion("3.2.10");
  await Promise.all([checkAppVersion(), checkAppVersion()]);
  const opened = vi.spyOn(linking, "open").mockReturnValue(true);
  // `getByText` throws on more than one match, so two open dialogs would fail here.
  fireEvent.click(dom.getByText("确定"));
  expect(opened).toHaveBeenCalledWith("https://app.example");
});
