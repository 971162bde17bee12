import type { HeadlineItem } from "@/net/records/Headline";
import { Screen } from "@/uiKit";

export interface CopiedOverviewParams {
  data: readonly HeadlineItem[];
}

/** Confirms that the paper's overview has been copied. */
export class CopiedOverview extends Screen<CopiedOverviewParams> {}
