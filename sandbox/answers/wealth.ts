import type { wealth as calls } from "@/net/calls/wealth";
import { answersFor } from "./answersFor";

export const wealth = answersFor<typeof calls>({});
