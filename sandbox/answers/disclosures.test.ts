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

it("has the details of all that it lists, each where its family's are kept", () => {
  const [first] = listed({ productId: example.investmentProduct.id });
  expect(first!.disclosures).toHaveLength(4);
  const [configured] = request.state.products.filter(({ no }) => no && listed({ productNo: no }).length > 0);
  const { id: no } = listed({ productNo: configured!.no })[0]!.disclosures![0]!;
  expect(disclosures.getNewPrdDisclosureDetail!({ no }, request)).toMatchObject({ introduction: expect.any(String) });
  expect(() => disclosures.getPrdDisclosureDetail!({ id: no }, request)).toThrow("不存在");

  const files = first!.disclosures!.map(({ id }) => (disclosures.getPrdDisclosureDetail!({ id }, request) as Disclosure).attachments);
  expect(files.map((all) => all?.map(({ url }) => url.split(".").at(-1)))).toEqual([["pdf", "png"], undefined, ["png"], undefined]);
});

it("tells of the bookings that the message centre has, with the family of a booked product", () => {
  const { rows } = disclosures.searchNotice!({}, request) as { rows: Notice[] };
  expect(rows[0]).toMatchObject({ source: 2, investorId: example.customer.id, objId: 20001, productType: 1, newTemplate: 1 });
  expect(rows.map(({ wechatPic }) => Boolean(wechatPic))).toContain(false);
});

it("shows bank deposits to the adviser of their owners alone", () => {
  expect(bankCards.getBankSignRecord!({}, request)).toContainEqual(expect.objectContaining({ investAmount: 1234.5 }));
  expect(bankCards.getBankSignRecord!({}, requestBy(example.colleague.id))).toEqual([]);
});
