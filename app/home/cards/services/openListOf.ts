import { screenName } from "@/common";
import type { CardPage } from "../../engine/CardPage";

/** Opens the service list at the first category of these kinds, values of `productFirstProperty`. */
export const openListOf =
  (...type: number[]) =>
  ({ context, pushModal }: CardPage) =>
    pushModal(screenName.SERVICE_LIST, { context, data: { type } });
