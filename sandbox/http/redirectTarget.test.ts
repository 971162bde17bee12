// @vitest-environment node
import { expect, it } from "vitest";
import { Platform } from "../platform/Platform";
import { miniProgramPath, redirectTarget } from "./redirectTarget";

const pages = "http://localhost:2";
const platform = new Platform();

const targetOf = (path: string) => redirectTarget(platform, path.split("?")[0]!, new URLSearchParams(path.split("?")[1]), pages);

it("follows a short link to the shared page, but never to another site", () => {
  const product = `${pages}/share/productCus?value=NP50001&parentId=s1&faId=fa101`;
  expect(targetOf(`/s/${platform.storeText(product)}`)).toBe(product);
  expect(targetOf(`/s/${platform.storeText("https://elsewhere.example/")}`)).toBeUndefined();
  expect(targetOf("/s/unknown")).toBeUndefined();
});

it.each([
  ["pages/newService/detail/detail", { productNo: "NP50001" }, "/share/productCus?value=NP50001"],
  ["pages/advisor/outer/index", {}, "/share/adviser?value=fa101"],
  ["pages/service/openPage/openPage", { productId: 20001 }, "/share/product?value=20001"],
  ["pages/service/detail/detail", { productId: 40001, firstProperty: 3 }, "/share/insProduct?value=40001"],
  ["pages/service/detail/detail", { productId: 30001, firstProperty: 2 }, "/share/lmProduct?value=30001"],
  ["pages/learn/learn", {}, "/share/investorTrain?value="],
])("opens the customers' page for the mini-program's %s, with its values in the query or behind a key", (page, named, target) => {
  const fields = { ...named, faOutId: "fa101", parentId: "s1" };
  const key = platform.storeText(JSON.stringify(fields));
  const pairs = Object.entries(fields).map(([name, value]) => `${name}=${value}`);
  for (const query of [pairs.join("&"), `scene=${key}`, `scene=11_${key}`]) {
    expect(targetOf(`${miniProgramPath}${page}?${query}`)).toBe(`${pages}${target}&parentId=s1&faId=fa101`);
  }
});
