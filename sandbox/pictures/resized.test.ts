import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import { drawPicture } from "./drawPicture";
import type { Picture } from "./Picture";
import { resized } from "./resized";
import { sizeOf } from "./sizeOf";

const drawn = drawPicture("cover", "稳盈季季鑫");
const asPng = await resized(drawn, "image/format,jpg");

describe("resized", () => {
  it.each([
    ["image/resize,m_fill,h_300,w_300/rounded-corners,r_3/format,jpeg", 300, 300],
    ["image/resize,m_fill,h_44,w_44,format,jpeg", 44, 44],
    ["image/resize,m_fill,h_140,w_250,/format,png", 250, 140],
    ["image/resize,l_360/format,jpg", 360, 203],
    ["image/resize,h_200,w_200", 200, 113],
    ["image/resize,w_64", 64, 36],
    ["image/resize,m_fill,h_80,w_80/circle,r_40/format,jpeg", 80, 80],
    ["image/circle,r_45/format,png", 90, 90],
    ["image/format,jpg", 640, 360],
    ["image/resize,m_fill,h_99999,w_10", 10, 4096],
  ])("returns a picture for %s as a PNG of %d by %d, from drawings and photos", async (process, width, height) => {
    for (const picture of [drawn, asPng]) {
      const result = await resized(picture, process);
      expect(result.type).toBe("image/png");
      expect(sizeOf(result)).toEqual({ width, height });
    }
  });

  it("fills the box with the middle of the picture", async () => {
    const halves: Picture = {
      type: "image/svg+xml",
      body: `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="100"><path fill="red" d="M0 0h50v100H0z"/><path fill="blue" d="M50 0h250v100H50z"/></svg>`,
    };
    const square = await resized(halves, "image/resize,m_fill,h_10,w_10");
    const blue: Picture = {
      type: "image/svg+xml",
      body: `<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10"><path fill="blue" d="M0 0h10v10H0z"/></svg>`,
    };
    expect(square.body).toEqual((await resized(blue, "image/format,png")).body);
  });

  it("leaves files that aren't pictures and other queries unchanged", async () => {
    const text: Picture = { type: "text/plain", body: "hello" };
    expect(await resized(text, "image/resize,w_10")).toBe(text);
    expect(await resized(drawn, "video/snapshot,t_1000")).toBe(drawn);
  });

  describe("with an uploaded drawing", () => {
    const folder = mkdtempSync(join(tmpdir(), "tavix-"));
    const file = join(folder, "secret.png");
    const namespaces = `xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" xmlns:x-y="http://www.w3.org/2000/svg"`;
    const size = `width="9" height="9"`;
    const drawing = (content: string): Picture => ({ type: "image/svg+xml", body: `<svg ${namespaces} ${size}>${content}</svg>` });
    const red = drawing(`<path fill="red" d="M0 0h9v9H0z"/>`);

    beforeAll(async () => writeFileSync(file, (await resized(red, "image/format,png")).body));
    afterAll(() => rmSync(folder, { recursive: true }));

    it.each([
      ["an image", `<image ${size} href="${file}"/>`],
      ["an image with a prefix", `<x-y:image ${size} href="${file}"/>`],
      ["an address with a prefix", `<image ${size} xlink:href = '${file}'/>`],
      ["an address with an escaped character", `<image ${size} href="&#47;${file.slice(1)}"/>`],
      ["a filter", `<filter id="f"><feImage href="${file}"/></filter><path filter="url(#f)" d="M0 0h9v9H0z"/>`],
    ])("doesn't read a file through %s", async (_, content) => {
      const sly = drawing(content);
      expect(await resized(sly, "image/format,png")).toBe(sly);
    });

    it.each([
      ["an address of an entity", `<!DOCTYPE svg [<!ENTITY a "${file}">]><svg ${namespaces} ${size}><image ${size} href="&a;"/></svg>`],
      ["an entity", `<!DOCTYPE svg [<!ENTITY a '<image ${size} href="${file}"/>'>]><svg ${namespaces} ${size}>&a;</svg>`],
      // Removing the root's `x` attribute joins "h" and "ref".
      ["a root that is changed", `<svg:image xmlns:svg="http://www.w3.org/2000/svg" ${size} h x="1"ref="${file}"></svg:image>`],
    ])("doesn't read a file through %s", async (_, body) => {
      const sly: Picture = { type: "image/svg+xml", body };
      expect(await resized(sly, "image/format,png")).toBe(sly);
    });

    it.each([
      ["a picture", (png: string) => `<image ${size} href="data:image/png;base64,${png}"/>`],
      ["a part", () => `<defs><path id="p" fill="red" d="M0 0h9v9H0z"/></defs><use xlink:href="#p"/>`],
    ])("shows %s that it contains", async (_, content) => {
      const expected = await resized(red, "image/format,png");
      const picture = drawing(content(Buffer.from(expected.body).toString("base64")));
      expect((await resized(picture, "image/format,png")).body).toEqual(expected.body);
    });
  });
});

it("reads the size of a JPEG after other segments", () => {
  const app = [0xff, 0xe0, 0, 6, 1, 2, 3, 4];
  const frame = [0xff, 0xc0, 0, 11, 8, 0x01, 0x2c, 0x02, 0x58, 1, 0, 0, 0];
  expect(sizeOf({ type: "image/jpeg", body: Buffer.from([0xff, 0xd8, ...app, ...frame]) })).toEqual({ width: 600, height: 300 });
});
