// @vitest-environment node
import { expect, it } from "vitest";
import type { ModuleCode } from "@/net/records/LayoutModel";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { netValuesOf, productBy } from "../../selectors/products";
import { moduleCodes } from "./productLayouts";
import { productModule } from "./productModules";

it("fills every module of a product, and shows the same latest net value in two of them", () => {
  const request = requestBy();
  const product = productBy(request.state, example.layoutProduct.no)!;
  const contentOf = (code: ModuleCode) => productModule(product, moduleCodes.indexOf(code) + 1, request).moduleContent ?? [];
  expect(moduleCodes.filter((code) => contentOf(code).length === 0)).toEqual([]);

  const latest = netValuesOf(product).at(-1)!;
  expect(contentOf("value")[0]).toEqual({ netValueDate: latest.date, accumulatedNet: latest.netValueStr });
  expect(contentOf("basic")[0]).toMatchObject({ netValue: latest.netValueStr });
});
