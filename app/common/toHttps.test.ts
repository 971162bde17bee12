import { expect, it, vi } from "vitest";
import { toHttps } from "./toHttps";

const picture = "http://192.168.1.5:4173/oss/1.png";
const elsewhere = "http://192.168.1.50/1.png";

it.each([
  ["http:", picture],
  ["https:", "https://192.168.1.5:4173/oss/1.png"],
])("keeps %s for the host that serves the app", (protocol, expected) => {
  vi.stubGlobal("location", { protocol, hostname: "192.168.1.5" });
  expect([toHttps(picture), toHttps(elsewhere)]).toEqual([expected, "https://192.168.1.50/1.png"]);
});
