import { api } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import { emptyDraft } from "../draft/draftOf";
import { PlanEditor } from "./PlanEditor";

export type PlanAddParams = Partial<MaybeSignedIn>;

export class PlanAdd extends PlanEditor<PlanAddParams> {
  constructor(props: PlanAdd["props"]) {
    super(props, { draft: emptyDraft, isNew: true, save: api.addAssets });
  }
}
