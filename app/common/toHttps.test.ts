import { expect, it, vi } from "vitest";
import { toHttps } from "./toHttps";

const picture = "http://192.168.1.5:4173/oss/1.png";
const elsewhere = "http://192.168.1.50/1.png";

it.each([
  ["http:", picture],
  ["https:", "https://192.168.1.5:4173/oss/1.png"],
])("asks the machine that the app came from by %s as the app did", (protocol, expected) => {
  vi.stubGlobal("location", { protocol, hostname: "192.168.1.5" });
  expect([toHttps(picture), toHttps(elsewhere)]).toEqual([expected, "https://192.168.1.50/1.png"]);
});
