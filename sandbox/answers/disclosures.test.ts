// @vitest-environment node
import { expect, it } from "vitest";
import type { Notice } from "@/net/records/Notice";
import type { Disclosure, ProductDisclosure } from "@/net/records/ProductDisclosure";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { bankCards } from "./bankCards";
import { disclosures } from "./disclosures";

const request = requestBy();
const listed = (query: object) => (disclosures.getPrdDisclosure!(query, request) as { rows: ProductDisclosure[] }).rows;

it("returns the details of all listed disclosures, each from the service of its product's family", () => {
  const [first] = listed({ productId: example.investmentProduct.id });
  expect(first!.disclosures).toHaveLength(4);
  const [configured] = request.state.products.filter(({ no }) => no && listed({ productNo: no }).length > 0);
  const { id: no } = listed({ productNo: configured!.no })[0]!.disclosures![0]!;
  expect(disclosures.getNewPrdDisclosureDetail!({ no }, request)).toMatchObject({ introduction: expect.any(String) });
  expect(() => disclosures.getPrdDisclosureDetail!({ id: no }, request)).toThrow("不存在");

  const files = first!.disclosures!.map(({ id }) => (disclosures.getPrdDisclosureDetail!({ id }, request) as Disclosure).attachments);
  expect(files.map((all) => all?.map(({ url }) => url.split(".").at(-1)))).toEqual([["pdf", "png"], undefined, ["png"], undefined]);
});

it("lists the same bookings as the message centre, each with the family of its product", () => {
  const { rows } = disclosures.searchNotice!({}, request) as { rows: Notice[] };
  expect(rows[0]).toMatchObject({ source: 2, investorId: example.customer.id, objId: 20001, productType: 1, newTemplate: 1 });
  expect(rows.map(({ wechatPic }) => Boolean(wechatPic))).toContain(false);
});

it("shows bank deposits only to the customer's adviser", () => {
  expect(bankCards.getBankSignRecord!({}, request)).toContainEqual(expect.objectContaining({ investAmount: 86_000 }));
  expect(bankCards.getBankSignRecord!({}, requestBy(example.colleague.id))).toEqual([]);
});
