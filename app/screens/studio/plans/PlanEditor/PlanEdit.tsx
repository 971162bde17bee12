import { api } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { draftOf } from "../draft/draftOf";
import { PlanEditor } from "./PlanEditor";

export interface PlanEditParams extends Partial<MaybeSignedIn> {
  /** The plan with its categories, as `getAssetsDetail` returns it. */
  data: AssetsPlan;
}

export class PlanEdit extends PlanEditor<PlanEditParams> {
  constructor(props: PlanEdit["props"]) {
    const { data } = props;
    super(props, { draft: draftOf(data), isNew: false, save: (form) => api.updateAssets({ id: data.id, ...form }) });
  }
}
