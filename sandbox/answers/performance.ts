import type { performance as calls } from "@/net/calls/performance";
import { answersFor } from "./answersFor";

export const performance = answersFor<typeof calls>({});
