import type { AffairsRef } from "@/links/productTarget";
import { Screen } from "@/uiKit";

export interface AffairsPageParams {
  uri: string;
  /** Notices open the page without it. */
  product?: AffairsRef;
}

/** The page of an affairs service, with what it asks of the app. */
export class AffairsPage extends Screen<AffairsPageParams> {}
