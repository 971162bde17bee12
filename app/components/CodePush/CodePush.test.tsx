/*
 * The test drives the connection through `navigator.onLine` and window events, and counts the
 * calls of a replaced `hotUpdate.sync`.
 */
import { act } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { hotUpdate } from "@/native/build/hotUpdate";
import { renderAsync } from "@tests/support/screens";
import { CodePush } from "./CodePush";

/**
 * Changes the property before sending the event, so that a listener that reads it sees the new
 * state.
 */
const report = (isConnected: boolean) =>
  act(async () => {
    vi.spyOn(navigator, "onLine", "get").mockReturnValue(isConnected);
    window.dispatchEvent(new Event(isConnected ? "online" : "offline"));
  });

it("checks for a new build once, as soon as the phone is online", async () => {
  const sync = vi.spyOn(hotUpdate, "sync").mockResolvedValue();
  const reports = { codePushStatusDidChange: vi.fn<() => void>(), codePushDownloadDidProgress: vi.fn<() => void>() };
  vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  const { unmount } = await renderAsync(<CodePush {...reports} />);
  await report(false);
  expect(sync).not.toHaveBeenCalled();
  await report(true);
  await report(false);
  // Going online a second time must not check again, because the component stops listening at the
  // first connection.
  await report(true);
  expect(sync).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ onStatus: reports.codePushStatusDidChange, onProgress: reports.codePushDownloadDidProgress }),
  );

  // The second component unmounts while offline, so its cleanup must end the listening. The count
  // stays at the one call from before.
  unmount();
  vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  const closedOffline = await renderAsync(<CodePush {...reports} />);
  closedOffline.unmount();
  await report(true);
  expect(sync).toHaveBeenCalledOnce();
});
