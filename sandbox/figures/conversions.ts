import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { Conversion } from "../seed/conversions";
import type { Customer } from "../seed/customers";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { VisitorFigures } from "./visitors";
import { sharePathTo } from "./visits";

/** Which of the adviser's customers a visitor has become. Whoever is converted once more belongs to the last one. */
export const conversionOf = ({ conversions }: State, adviserId: number, visitorId: number): Conversion | undefined =>
  conversions.findLast((conversion) => conversion.adviserId === adviserId && conversion.visitorId === visitorId);

/** The visitors who have become this customer. */
export const visitorsBehind = (state: State, { id: customerId, adviserId }: Customer): Visitor[] =>
  state.visitors.filter((visitor) => conversionOf(state, adviserId, visitor.id)?.customerId === customerId);

interface Registration {
  time: number;
  /** What the customer had opened before. */
  share?: Share;
}

/** When a customer has registered, if ever: by way of a share, or when the adviser got to know somebody who is verified. */
export function registrationOf(state: State, customer: Customer): Registration | undefined {
  const { adviserId, authStatus, createTime } = customer;
  const conversion = visitorsBehind(state, customer)
    .map(({ id }) => conversionOf(state, adviserId, id)!)
    .find(({ way }) => way === enumType.clueTransformType.REGISTER);
  if (conversion) return { time: conversion.time, share: sharePathTo(state, adviserId, conversion.visitorId).at(-1) };
  return authStatus === enumType.customerAuthStatus.VERIFIED ? { time: createTime } : undefined;
}

const TWO_WEEKS = 14 * DAY;

/** Whoever hasn't looked for two weeks is no clue any more. Each visitor has one of the three. */
export function clueStandingOf(state: State, adviserId: number, { visitor, looks }: VisitorFigures): "converted" | "open" | "expired" {
  if (conversionOf(state, adviserId, visitor.id)) return "converted";
  return looks.at(-1)!.time < Date.now() - TWO_WEEKS ? "expired" : "open";
}
