import type { configuredProducts as calls } from "@/net/calls/configuredProducts";
import { answersFor } from "./answersFor";

export const configuredProducts = answersFor<typeof calls>({});
