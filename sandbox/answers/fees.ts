import type { fees as calls } from "@/net/calls/fees";
import { answersFor } from "./answersFor";

export const fees = answersFor<typeof calls>({});
