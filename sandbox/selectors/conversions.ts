import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { Conversion } from "../seed/conversions";
import type { Customer } from "../seed/customers";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { VisitorFigures } from "./visitors";
import { sharePathTo } from "./visits";

/** Returns the adviser's latest conversion of a visitor into a customer. */
export const conversionOf = ({ conversions }: State, adviserId: number, visitorId: number): Conversion | undefined =>
  conversions.findLast((conversion) => conversion.adviserId === adviserId && conversion.visitorId === visitorId);

/** Returns the visitors who have become this customer. */
export const convertedVisitorsOf = (state: State, { id: customerId, adviserId }: Customer): Visitor[] =>
  state.visitors.filter((visitor) => conversionOf(state, adviserId, visitor.id)?.customerId === customerId);

interface Registration {
  time: number;
  /** The share that first brought the customer. */
  share?: Share;
}

/**
 * Returns when and through which share a customer registered. Verified customers who haven't registered through a share
 * count as registered when the adviser added them.
 */
export function registrationOf(state: State, customer: Customer): Registration | undefined {
  const { adviserId, authStatus, createTime } = customer;
  const conversion = convertedVisitorsOf(state, customer)
    .map(({ id }) => conversionOf(state, adviserId, id)!)
    .find(({ way }) => way === enumType.clueTransformType.REGISTER);
  if (conversion) return { time: conversion.time, share: sharePathTo(state, adviserId, conversion.visitorId).at(-1) };
  return authStatus === enumType.customerAuthStatus.VERIFIED ? { time: createTime } : undefined;
}

const TWO_WEEKS = 14 * DAY;

/** Returns the status of a visitor as a marketing clue. Clues expire two weeks after the last visit. */
export function clueStatusOf(state: State, adviserId: number, { visitor, visits }: VisitorFigures): "converted" | "open" | "expired" {
  if (conversionOf(state, adviserId, visitor.id)) return "converted";
  return visits.at(-1)!.time < Date.now() - TWO_WEEKS ? "expired" : "open";
}
