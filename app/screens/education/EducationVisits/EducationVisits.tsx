import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import { VisitStep } from "./VisitStep";

export interface EducationVisitsParams {
  course: { id: Id };
  /** Called when the screen closes. */
  callback?: () => void;
}

/** Lists who has watched an item that the adviser shared, and for how long. */
export class EducationVisits extends Screen<EducationVisitsParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override back(): void {
    this.props.callback?.();
    super.back();
  }

  override renderBody() {
    return (
      <FlatList
        api={api.investorEducationRecord}
        param={{ entCourseId: this.props.course.id }}
        style={{ background: "#fff" }}
        renderHeader={() => HSpaceing}
        renderItem={({ item, last }) => <VisitStep visit={item} isLast={last} />}
        empty={{ title: "暂无记录" }}
      />
    );
  }
}
