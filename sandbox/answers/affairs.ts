import type { affairs as calls } from "@/net/calls/affairs";
import { answersFor } from "./answersFor";

export const affairs = answersFor<typeof calls>({});
