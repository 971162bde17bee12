import { Screen } from "@/uiKit";

export interface WealthDetailParams {
  id: string;
}

/** An article on wealth, to be read and forwarded with the adviser's card. */
export class WealthDetail extends Screen<WealthDetailParams> {}
