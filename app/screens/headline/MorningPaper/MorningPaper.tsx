import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface MorningPaperParams {
  /** Without one it shows the latest paper. */
  id?: Id;
}

/** The day's financial news, as the adviser shapes and forwards them. */
export class MorningPaper extends Screen<MorningPaperParams> {}
