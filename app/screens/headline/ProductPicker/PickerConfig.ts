import type { User } from "@/common/User";
import type { AnyReply } from "@/net/normalizeReply";
import type { Choice } from "./Choice";
import type { ChoiceList } from "./choiceLists";

/** All that a picker has to know of whoever opens it. Methods, so that one table can hold callers with parameters of their own. */
export interface PickerConfig<Params> extends ChoiceList {
  /** In place of the screen's own. */
  title?: string;
  /** Counts what may be ticked: "最多添加3款服务". */
  unit: string;
  maxCount(params: Params): number;
  /** Ticked for good. They count, and are not saved again. */
  locked?(params: Params): readonly Choice[];
  /** Ticked when the picker opens. */
  initialChoices(params: Params): readonly Choice[];
  mayBeEmpty(params: Params): boolean;
  /** Only what is listed is saved, in the order of the list, and the categories that hold something picked stand open. */
  savesListedOnly?: boolean;
  save(chosen: readonly Choice[], params: Params, user: User): Promise<AnyReply>;
}
