/*
 * Gives answersFor an empty set of answers to the visitor calls.
 */
import type { visitors as calls } from "@/net/calls/visitors";
import { answersFor } from "./answersFor";

export const visitors = answersFor<typeof calls>({});
