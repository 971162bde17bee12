import type { college as calls } from "@/net/calls/college";
import { answersFor } from "./answersFor";

export const college = answersFor<typeof calls>({});
