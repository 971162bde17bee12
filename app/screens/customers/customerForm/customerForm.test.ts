import { expect, it } from "vitest";
import type { CustomerForm } from "@/net/records/Customer";
import { lockedFields } from "./identityLock";
import { changedCustomer, emptyCustomer, newCustomer } from "./saveCustomer";

it.each<[who: string, customer: CustomerForm, locked: string[]]>([
  ["a new customer", {}, []],
  ["an unverified customer", { id: 1, authStatus: 0 }, ["mobile"]],
  ["a verified customer", { id: 1, authStatus: 2, documentNoType: 2 }, ["mobile", "name", "documentNo"]],
  ["a customer whose identity card is being checked", { id: 1, authStatus: 1, documentNoType: 1 }, ["mobile", "name", "documentNo"]],
  ["a customer with a passport", { id: 1, authStatus: 1, documentNoType: 2 }, ["mobile", "documentNo"]],
])("locks the identifying fields of %s", (_who, customer, locked) => {
  expect(lockedFields(customer)).toEqual(locked);
});

it("sends empty fields of a new customer as null", () => {
  const filled = { ...emptyCustomer, mobile: "13800138001", source: 6, sourceStr: "自有资源", gender: "1", genderStr: "女" };
  const sent = newCustomer(filled);
  expect(sent).toMatchObject({ source: 6, gender: "1", genderStr: "女", documentNo: null, documentNoType: null });
  expect(newCustomer({ ...filled, documentNo: "310101197003070013" }).documentNoType).toBe(1);
});

it.each<[documentNo: string, documentNoType: number | null, sent: number | null]>([
  ["E00000019", 2, 2],
  ["310101197003070013", null, 1],
  ["", 1, null],
])("sends a document type only with a document number: %j of type %j", (documentNo, documentNoType, sent) => {
  const record = { id: 1, birthday: 5_616_000_000, sourceStr: "自有资源", clueNum: 2, documentNo, documentNoType };
  expect(changedCustomer(record)).toEqual({ ...record, sourceStr: "", documentNoType: sent });
});
