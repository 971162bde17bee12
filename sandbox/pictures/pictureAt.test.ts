import { expect, it } from "vitest";
import { pictureAt } from "./pictureAt";

it("draws the text of an address, the same at every request", async () => {
  const address = `/pictures/poster/${encodeURIComponent("早安 & <晚安>")}.svg`;
  expect((await pictureAt(address))?.body).toContain("早安 &#38; &#60;晚安&#62;");
  expect(await pictureAt(address)).toEqual(await pictureAt(address));
  expect((await pictureAt("/pictures/avatar/a.svg", "image/resize,m_fill,h_80,w_80/circle,r_40/format,jpeg"))?.type).toBe("image/png");
  expect((await pictureAt("/media/talk.mp4", "video/snapshot,t_1000,f_jpg,m_fast"))?.type).toBe("image/svg+xml");
});

it.each([
  "/template/home/DiamondZone/apps/apps_poster.png",
  "/template/studio/Grid/Grid_cs.png",
  "/template/tabbar/tabbar_home_select.png",
  "/template/home/Headline/Headline_cover.png",
  "/template/icons/insurance@3x.png",
])("finds the enterprise's picture %s", async (path) => expect(await pictureAt(path)).toBeDefined());

it.each(["/pictures/nothing/a.svg", "/pictures/avatar/%E0%A4%A.svg", "/template/none.png", "/template/../Picture.ts"])(
  "finds no picture at %s",
  async (path) => expect(await pictureAt(path)).toBeUndefined(),
);
