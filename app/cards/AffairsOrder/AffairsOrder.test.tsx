/*
 * Checks the complete text of the order card, from a full record down to an empty one.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import type { Reservation } from "@/net/records/Reservation";
import { AffairsOrder } from "./AffairsOrder";

const tour = { name: "海外名校夏令营", departureDate: "2026-07-06" };

// The product may arrive as an object or as JSON text. Plain text that isn't JSON counts as no
// product, so its name shows as "-".
it.each<[text: string, order: Reservation]>([
  ["海外名校夏令营预约单号：YY111成交金额(万元)2026-07-06团期", { no: "YY1", signAmount: 11, unit: 2, productInfo: tour }],
  ["海外名校夏令营预约单号：--成交金额(万美元)2026-07-06团期", { unit: 3, currency: 2, productInfo: JSON.stringify(tour) }],
  ["-预约单号：--成交金额(元)-团期", { productInfo: "海外名校夏令营" }],
  ["-预约单号：--成交金额(元)-团期", {}],
])("shows %s", (text, order) => {
  expect(render(<AffairsOrder order={order} />).container.textContent).toBe(text);
});
