import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface ConfiguredDetailParams {
  product: { no: string; templateId: Id };
}

/** An investment product whose page the enterprise has laid out. */
export class ConfiguredDetail extends Screen<ConfiguredDetailParams> {}
