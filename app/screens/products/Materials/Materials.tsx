import type { FormRecord } from "@/net/call";
import { Screen } from "@/uiKit";

export interface MaterialsParams {
  /** What the service's page asks for, handed on as it is. */
  params: FormRecord;
}

/** The materials of an affairs service. */
export class Materials extends Screen<MaterialsParams> {}
