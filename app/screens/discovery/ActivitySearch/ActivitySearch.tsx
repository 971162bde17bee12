import { SearchScreen } from "@/uiKit";
import { ActivityRows } from "../parts/ActivityRows";

export interface ActivitySearchParams {
  /** Stands in the field at first. */
  queryString?: string;
  /** The search is a part of another screen, which `onCancel` tells that it has been given up. */
  isComponent?: boolean;
  onCancel?: () => void;
}

/** Finds activities by their name. */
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
