/*
 * Supplies an empty set of answers for the growth boards' calls.
 */
import type { growthBoards as calls } from "@/net/calls/growthBoards";
import { answersFor } from "./answersFor";

export const growthBoards = answersFor<typeof calls>({});
