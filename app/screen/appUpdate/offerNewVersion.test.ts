/*
 * Offers an update, presses the dialog's buttons and compares what happened with the log in
 * `done`. The fake host and the mocked `linking.open` write to the same log, so it also proves the
 * order of the steps.
 */
import { fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { linking } from "@/native/linking";
import { offerNewVersion } from "./offerNewVersion";

const done: string[] = [];
const parent = { showToast: (text?: string) => void done.push(`says ${text}`), exitApp: () => void done.push("leaves") };
const version = { version: "4.0.0", appurl: "https://app.example/get", forcemsg: ["必须更新"], suggestmsg: ["新增海报", "修复问题"] };
const buttons = () => screen.getAllByRole("button").map(({ textContent }) => textContent);

// Empties the array in place, because the fakes write to this one.
beforeEach(() => void done.splice(0));

it("opens the address of a forced update before it closes the app", () => {
  // `push` returns the new length, which is at least 1, so the mock reports the address as opened
  // and the app may close.
  vi.spyOn(linking, "open").mockImplementation((address) => done.push(`opens ${address}`) > 0);
  offerNewVersion({ ...version, status: 3 }, parent);
  expect(screen.getByRole("alertdialog").getAttribute("aria-label")).toBe("发现新版本v4.0.0，\n必须更新");
  expect(buttons()).toEqual(["确定"]);
  fireEvent.click(screen.getByText("确定"));
  expect(done).toEqual(["opens https://app.example/get", "leaves"]);
});

it("lets the adviser refuse any other update, and shows an error if its address can't be opened", () => {
  // Status 1 isn't forced, so "取消" is offered too. This address can't be opened, which leads to
  // the error.
  const offer = () => offerNewVersion({ ...version, status: 1, appurl: "javascript:alert(1)" }, parent);
  offer();
  expect(buttons()).toEqual(["取消", "确定"]);
  fireEvent.click(screen.getByText("取消"));
  expect(done).toEqual([]);
  offer();
  fireEvent.click(screen.getByText("确定"));
  expect(done).toEqual(["says 无法处理url"]);
});
