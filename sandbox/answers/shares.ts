import type { shares as calls } from "@/net/calls/shares";
import { answersFor } from "./answersFor";

export const shares = answersFor<typeof calls>({});
