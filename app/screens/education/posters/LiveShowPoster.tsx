/*
 * Shows and shares the poster of a live show, with a QR code made from the show's link. The code
 * reaches `renderPoster` through its parts and may be missing there. Whether the show has a
 * picture of its own decides which of two layouts is drawn around the code.
 */
import type { User } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { linkCode } from "@/components/Share/linkCode";
import { liveShowLink } from "@/net/links";
import type { LiveShow } from "@/net/records/LiveShow";
import type { PosterParts } from "@/screen/PosterScreen/PosterScreen";
import type { StartedShare } from "@/screen/services/StartedShare";
import { PosterScreen } from "@/uiKit";
import { shareDetails } from "../LiveShow/shareDetails";
import { ComposedPoster } from "./ComposedPoster";
import { ReadyPoster } from "./ReadyPoster";

export interface LiveShowPosterParams {
  data: LiveShow;
  /** True if the show comes from the marketing centre. */
  center?: boolean;
}

const caption = "长按查看内容详情";

export class LiveShowPoster extends PosterScreen<LiveShowPosterParams> {
  /**
   * Set once when the screen is created, so a later change of `data` doesn't reach it.
   */
  protected override readonly picture = this.props.data.poster;
  protected override readonly shareDetails = shareDetails(this.props.data);

  /**
   * Makes the code from a link at once, whereas `EducationPoster` first asks for a mini-program
   * code.
   */
  protected override makeCode(share: StartedShare, user: User) {
    const { data, center } = this.props;
    return linkCode(liveShowLink(data, { user, share, isFromCenter: center }));
  }

  protected override renderPoster({ code, onPress }: PosterParts) {
    // An empty address counts as no picture, too.
    if (this.picture) return <ReadyPoster picture={this.picture} caption={caption} code={code} onPress={onPress} />;
    const poster = <ComposedPoster show={this.props.data} caption={caption} code={code} />;
    // `ReadyPoster` makes its own picture touchable. `ComposedPoster` takes no `onPress`, so it is
    // wrapped here.
    return onPress ? <BaseTouchable onPress={onPress}>{poster}</BaseTouchable> : poster;
  }
}
