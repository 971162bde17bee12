import type { headline as calls } from "@/net/calls/headline";
import { answersFor } from "./answersFor";

export const headline = answersFor<typeof calls>({});
