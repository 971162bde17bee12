import { api } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { draftOf } from "../draft/draftOf";
import { PlanEditor } from "./PlanEditor";

export interface PlanEditParams extends Partial<MaybeSignedIn> {
  /** As its detail was loaded. */
  data: AssetsPlan;
}

/** Changes a plan of the adviser's own. */
export class PlanEdit extends PlanEditor<PlanEditParams> {
  constructor(props: PlanEdit["props"]) {
    const { data } = props;
    super(props, { draft: draftOf(data), isNew: false, save: (form) => api.updateAssets({ id: data.id, ...form }) });
  }
}
