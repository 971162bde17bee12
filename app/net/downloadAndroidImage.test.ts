/*
 * Checks that a picture is saved once for each file name, and that a failed or cancelled attempt
 * isn't remembered. The network and the saving are faked, so the tests can count the attempts.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { savePictures } from "@/native/pictures/savePictures";
import { downloadAndroidImage } from "./downloadAndroidImage";

vi.mock("@/native/pictures/savePictures");
const save = vi.mocked(savePictures);

beforeEach(() => {
  // Paths remembered by one test would keep the next one from saving.
  localStorage.clear();
  save.mockReset().mockResolvedValue(true);
  vi.stubGlobal("fetch", async () => new Response("picture"));
});

it("saves a picture once for each name and kind", async () => {
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBe("file:///download/card.png");
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBe("file:///download/card.png");
  expect(save.mock.calls).toEqual([[[expect.objectContaining({ name: "card.png" })]]]);
  expect(await downloadAndroidImage("https://cdn/1", "card", "jpg")).toBe("file:///download/card.jpg");
});

it("tries again after a failure or when the adviser has cancelled", async () => {
  // The first attempt throws, the second returns false, and the third falls back to the true set
  // in `beforeEach`.
  save.mockRejectedValueOnce(new Error()).mockResolvedValueOnce(false);
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBeNull();
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBeNull();
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBe("file:///download/card.png");
});
