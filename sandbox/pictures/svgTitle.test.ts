/*
 * Checks where titles are divided and that each drawn line fits the width, by reading font sizes
 * and texts back from the SVG.
 */
import { expect, it } from "vitest";
import { svgTitle } from "./svgTitle";

const place = { x: 0, y: 100, width: 300, largestSize: 40, lineLength: 8 };

it.each([
  ["季季有收成", ["季季有收成"]],
  ["一份安心，相伴终身", ["一份安心，", "相伴终身"]],
  ["长三角基建收益计划", ["长三角基建", "收益计划"]],
  ["新年快乐🎉🎉🎉🎉🎉", ["新年快乐🎉", "🎉🎉🎉🎉"]],
  ["央行开展逆回购操作，消费板块回暖；北向资金连续三日净流入", ["央行开展逆回购操作，", "消费板块回暖；北向资金…"]],
])("fits %s into its place", (title, lines) => {
  const drawn = [...svgTitle(title, place, "#000").matchAll(/font-size="([\d.]+)".*?>(.*?)<\/text>/g)];
  expect(drawn.map(([, , line]) => line)).toEqual(lines);
  // Spreading counts an emoji as one character, as `svgTitle` does.
  for (const [, size, line = ""] of drawn) expect(Number(size) * [...line].length).toBeLessThanOrEqual(place.width + 0.01);
});
