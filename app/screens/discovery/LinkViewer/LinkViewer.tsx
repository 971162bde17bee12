import type { User } from "@/common/User";
import { ForeignPage } from "@/uiKit";

export interface LinkViewerParams {
  uri: string;
  user?: User;
}

/** The page behind a link or a banner. */
export class LinkViewer extends ForeignPage<LinkViewerParams> {
  protected override readonly allowsAutoplay = true;

  constructor(props: LinkViewer["props"]) {
    super(props, props.uri.trim());
  }

  override getTitle(): string {
    return this.props.title || "详情";
  }
}
