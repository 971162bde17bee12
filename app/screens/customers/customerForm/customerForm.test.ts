import { expect, it } from "vitest";
import type { CustomerForm } from "@/net/records/Customer";
import { lockedFields } from "./identityLock";
import { changedCustomer, emptyCustomer, newCustomer } from "./saveCustomer";

it.each<[who: string, customer: CustomerForm, locked: string[]]>([
  ["somebody new", {}, []],
  ["an unverified customer", { id: 1, authStatus: 0 }, ["mobile"]],
  ["a verified one", { id: 1, authStatus: 2, documentNoType: 2 }, ["mobile", "name", "documentNo"]],
  ["one whose identity card is being looked into", { id: 1, authStatus: 1, documentNoType: 1 }, ["mobile", "name", "documentNo"]],
  ["one with a passport", { id: 1, authStatus: 1, documentNoType: 2 }, ["mobile", "documentNo"]],
])("locks what identifies %s", (_who, customer, locked) => {
  expect(lockedFields(customer)).toEqual(locked);
});

it("sends a new customer with null for what is empty", () => {
  const filled = { ...emptyCustomer, mobile: "13800138001", source: 6, sourceStr: "自有资源", gender: "1", genderStr: "女" };
  const sent = newCustomer(filled);
  expect(Object.keys(sent)).toHaveLength(24);
  expect(sent).toMatchObject({ source: 6, gender: "1", genderStr: "女", documentNo: null, documentNoType: null });
  expect(newCustomer({ ...filled, documentNo: "310101197003070013" }).documentNoType).toBe(1);
});

it.each<[documentNo: string, documentNoType: number | null, sent: number | null]>([
  ["E00000019", 2, 2],
  ["310101197003070013", null, 1],
  ["", 1, null],
])("keeps the type with the document: %j of type %j", (documentNo, documentNoType, sent) => {
  const record = { id: 1, birthday: 5_616_000_000, sourceStr: "自有资源", clueNum: 2, documentNo, documentNoType };
  expect(changedCustomer(record)).toEqual({ ...record, sourceStr: "", documentNoType: sent });
});
