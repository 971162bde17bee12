// @vitest-environment node
import { expect, it } from "vitest";
import { Platform } from "../platform/Platform";
import { miniProgramPath, redirectTarget } from "./redirectTarget";

const pages = "http://localhost:2";
const platform = new Platform();

const behind = (path: string) => redirectTarget(platform, path.split("?")[0]!, new URLSearchParams(path.split("?")[1]), pages);

it("leads from a short link to what was shared, and never away", () => {
  const product = `${pages}/share/productCus?value=NP50001&parentId=s1&faId=fa101`;
  expect(behind(`/s/${platform.shortenText(product)}`)).toBe(product);
  expect(behind(`/s/${platform.shortenText("https://elsewhere.example/")}`)).toBeUndefined();
  expect(behind("/s/unknown")).toBeUndefined();
});

it.each([
  ["pages/newService/detail/detail", { productNo: "NP50001" }, "/share/productCus?value=NP50001"],
  ["pages/advisor/outer/index", {}, "/share/adviser?value=fa101"],
  ["pages/service/openPage/openPage", { productId: 20001 }, "/share/product?value=20001"],
  ["pages/service/detail/detail", { productId: 40001, firstProperty: 3 }, "/share/insProduct?value=40001"],
  ["pages/service/detail/detail", { productId: 30001, firstProperty: 2 }, "/share/lmProduct?value=30001"],
  ["pages/learn/learn", {}, "/share/investorTrain?value="],
])("opens what customers see on the mini-program's %s, told by its query or by a key", (page, named, target) => {
  const fields = { ...named, faOutId: "fa101", parentId: "s1" };
  const key = platform.shortenText(JSON.stringify(fields));
  const told = Object.entries(fields).map(([name, value]) => `${name}=${value}`);
  for (const query of [told.join("&"), `scene=${key}`, `scene=11_${key}`]) {
    expect(behind(`${miniProgramPath}${page}?${query}`)).toBe(`${pages}${target}&parentId=s1&faId=fa101`);
  }
});
