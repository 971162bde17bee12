import type { User } from "@/common/User";
import { ForeignPage } from "@/uiKit";

export interface LinkViewerParams {
  uri: string;
  user?: User;
}

/** Shows the web page that a link or a banner opens. */
export class LinkViewer extends ForeignPage<LinkViewerParams> {
  protected override readonly allowsAutoplay = true;

  constructor(props: LinkViewer["props"]) {
    super(props, props.uri.trim());
  }

  override getTitle(): string {
    return this.props.title || "详情";
  }
}
