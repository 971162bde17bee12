// @vitest-environment node
import { expect, it } from "vitest";
import { Platform } from "../platform/Platform";
import { example } from "../seed/examples";
import { noteVisit } from "./noteVisit";
import { sharedTarget } from "./sharedTarget";

const pages = "http://localhost:2";
const platform = new Platform();

it("leads from a code or a short link to what was shared, and never away", () => {
  const scene = platform.keepText(JSON.stringify({ productNo: example.layoutProduct.no, faOutId: "fa101", parentId: "s1" }));
  const behind = (key: string, page: string) => sharedTarget(platform, "/mini-program", new URLSearchParams({ page, scene: key }), pages);
  const product = `${pages}/share/productCus?value=NP50001&parentId=s1&faId=fa101`;
  expect(behind(scene, "pages/newService/detail/detail")).toBe(product);
  expect(behind(`11_${scene}`, "pages/newService/detail/detail")).toBe(product);
  expect(behind(scene, "pages/advisor/outer/index")).toMatch("/share/adviser?value=fa101");

  const shortened = (url: string) => sharedTarget(platform, `/s/${platform.keepText(url)}`, new URLSearchParams(), pages);
  expect(shortened(product)).toBe(product);
  expect(shortened("https://elsewhere.example/")).toBeUndefined();
  expect(sharedTarget(platform, "/s/unknown", new URLSearchParams(), pages)).toBeUndefined();
});

it("counts everybody who opens a share, once it has been sent", () => {
  const { state } = platform;
  const [visits, visitors] = [state.visits.length, state.visitors.length];
  noteVisit(state, "not-sent-yet");
  expect(state.visits).toHaveLength(visits);
  noteVisit(state, example.share.id);
  noteVisit(state, example.share.id);
  expect([state.visits.length - visits, state.visitors.length - visitors]).toEqual([2, 2]);
});
