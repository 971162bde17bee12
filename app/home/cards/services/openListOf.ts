import { screenName } from "@/common";
import type { CardPage } from "../../engine/CardPage";

/** Returns a function that opens the service list at the first category with one of these values of `productFirstProperty`. */
export const openListOf =
  (...type: number[]) =>
  ({ context, pushModal }: CardPage) =>
    pushModal(screenName.SERVICE_LIST, { context, data: { type } });
