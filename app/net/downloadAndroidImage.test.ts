import { beforeEach, expect, it, vi } from "vitest";
import { permissions } from "@/native/permissions";
import { downloadAndroidImage } from "./downloadAndroidImage";

const { saveImage } = vi.hoisted(() => ({ saveImage: vi.fn<(address: string, path: string) => Promise<string>>() }));
vi.mock("@/native/pictures/saveImage", () => ({ downloadDirectory: "/download", saveImage }));

beforeEach(() => {
  localStorage.clear();
  saveImage.mockReset().mockImplementation(async (_address: string, path: string) => `file://${path}`);
  vi.spyOn(permissions, "mayWriteStorage").mockResolvedValue(true);
});

it("saves a picture once for each name and kind", async () => {
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBe("file:///download/card.png");
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBe("file:///download/card.png");
  expect(saveImage).toHaveBeenCalledOnce();
  expect(await downloadAndroidImage("https://cdn/1", "card", "jpg")).toBe("file:///download/card.jpg");
});

it("tries again after a failure, and asks nothing of a phone that refuses", async () => {
  saveImage.mockRejectedValueOnce(new Error());
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBeNull();
  expect(await downloadAndroidImage("https://cdn/1", "card")).toBe("file:///download/card.png");

  vi.spyOn(permissions, "mayWriteStorage").mockResolvedValue(false);
  expect(await downloadAndroidImage("https://cdn/2", "other")).toBeNull();
  expect(saveImage).toHaveBeenCalledTimes(2);
});
