import type { products as calls } from "@/net/calls/products";
import { answersFor } from "./answersFor";

export const products = answersFor<typeof calls>({});
