/*
 * Checks how several models and helpers turn data from outside into what the app uses, each with
 * small examples of complete and incomplete input.
 */
import { expect, it, vi } from "vitest";
import { areaJson } from "./areaJson";
import { bannerModel } from "./bannerModel";
import { collegeItemModel } from "./collegeItemModel";
import { filterEntry } from "./filterEntry";
import { oss } from "./oss";

// Vitest moves this call above the imports, so the pixel ratio is already 3 when `oss` is loaded.
vi.mock("@/native/display", () => ({ display: { pixelRatio: 3 } }));

it("pairs a banner's pictures with their links and recognises their kind", () => {
  // There are three pictures but two links, so the third entry has to get an empty link.
  const entries = bannerModel.toModel({ pictureUrls: ["a", "b", "c"], linkurls: ["https://x/informationdetails?id=1", ""] });
  expect(entries.map(({ uri, link, type }) => [uri, link, type?.value])).toEqual([
    ["a", "https://x/informationdetails?id=1", "/informationdetails"],
    ["b", "", undefined],
    ["c", "", undefined],
  ]);
  expect(bannerModel.toModel({ pictureUrls: null })).toEqual([]);
});

it("uses the app's picture of a course that has no other", () => {
  expect(collegeItemModel.toModel({ id: 1, appPictureUrl: "app.png", fabulousNum: 3 })).toMatchObject({
    avatar: "app.png",
    likeNum: 3,
    title: "",
  });
});

it("drops the items whose product failed to load", () => {
  const loaded = { entry: { entity: {} } };
  // Results and items are matched by position. The second result has no entity and the fourth is
  // null, which leaves "a" and "c".
  expect(filterEntry.filterProduct([loaded, { entry: {} }, loaded, null], ["a", "b", "c", "d"])).toEqual(["a", "c"]);
  // Without any results nothing is dropped.
  expect(filterEntry.filterProduct(undefined, ["a"])).toEqual(["a"]);
});

it("requests pictures in device pixels from the object storage", () => {
  // The side of 100 becomes 100 × 3 = 300 device pixels.
  const suffix = "?x-oss-process=image/resize,m_fill,h_300,w_300/rounded-corners,r_3/format,jpeg";
  expect(oss.resize({ uri: "https://cdn/a.png", h: 100, w: 100 })).toBe(`https://cdn/a.png${suffix}`);
});

it("gives every city a code within its province", () => {
  const citys = areaJson.flatMap((province) => province.citys.map((city) => ({ province, city })));
  expect([areaJson.length, citys.length]).toEqual([31, 340]);
  // A city's code is four digits and "00", and its first two digits are those of its province:
  // "469000" belongs to "460000".
  expect(citys.filter(({ province, city }) => !/^\d{4}00$/.test(city.code) || city.code.slice(0, 2) !== province.code.slice(0, 2))).toEqual(
    [],
  );
  const hainan = areaJson.find(({ name }) => name === "海南省");
  expect(hainan?.code).toBe("460000");
  expect(hainan?.citys.at(-1)).toEqual({ name: "省直辖县级行政单位", code: "469000" });
});
