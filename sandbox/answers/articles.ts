import type { articles as calls } from "@/net/calls/articles";
import { answersFor } from "./answersFor";

export const articles = answersFor<typeof calls>({});
