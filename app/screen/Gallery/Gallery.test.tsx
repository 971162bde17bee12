import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { savePictures } from "@/native/pictures/savePictures";
import { renderAsync, press } from "@tests/support/screens";
import { Gallery } from "./Gallery";

vi.mock("@/native/pictures/savePictures");

it.each([
  ["a vector graphic, which no album shows, as a photo", "svg+xml", "jpeg"],
  ["any other picture as it is", "gif", "gif"],
])("saves %s", async (_, stored, saved) => {
  vi.spyOn(globalThis, "fetch").mockImplementation(async (address) => {
    const type = String(address).endsWith("?x-oss-process=image/format,jpg") ? "jpeg" : stored;
    return new Response("picture", { headers: { "Content-Type": `image/${type}` } });
  });
  await renderAsync(<Gallery images={["https://pictures.example/poster"]} />);
  dom.getByText("1 / 1");
  await press("保存");
  const [picture] = vi.mocked(savePictures).mock.lastCall![0];
  expect(picture!.type).toBe(`image/${saved}`);
});

it("reports a picture that can't be loaded", async () => {
  vi.spyOn(globalThis, "fetch").mockResolvedValue(new Response("", { status: 404 }));
  await renderAsync(<Gallery images={["https://pictures.example/poster"]} />);
  await press("保存");
  expect(dom.queryByText("保存失败")).not.toBeNull();
});
