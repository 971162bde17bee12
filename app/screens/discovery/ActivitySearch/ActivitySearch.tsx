import { SearchScreen } from "@/uiKit";
import { ActivityRows } from "../parts/ActivityRows";

export interface ActivitySearchParams {
  /** The initial text of the search field. */
  queryString?: string;
  /** True if another screen renders the search. `onCancel` is then called when the adviser cancels it. */
  isComponent?: boolean;
  onCancel?: () => void;
}

/** Searches activities by name. */
export class ActivitySearch extends SearchScreen<ActivitySearchParams> {
  protected override readonly placeholder = "搜索活动";

  constructor(props: ActivitySearch["props"]) {
    super(props);
    this.state = { ...this.state, keyword: props.queryString ?? "" };
  }

  protected override cancel(): void {
    const { isComponent, onCancel } = this.props;
    if (isComponent) onCancel?.();
    super.cancel();
  }

  protected override renderFound(name: string) {
    return <ActivityRows ref={this.list} screen={this} query={{ name }} />;
  }
}
