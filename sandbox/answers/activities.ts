import type { activities as calls } from "@/net/calls/activities";
import { answersFor } from "./answersFor";

export const activities = answersFor<typeof calls>({});
