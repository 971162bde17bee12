import type { moments as calls } from "@/net/calls/moments";
import { answersFor } from "./answersFor";

export const moments = answersFor<typeof calls>({});
