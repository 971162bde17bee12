/*
 * Shows one share as a card above the list of its visitors. `ShareVisitors` loads the list itself
 * and reports figures through `onFigures`. These are merged into the share in the state, so the
 * card is drawn again with them.
 */
import { Share } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { ShareAlarm } from "@/net/records/Alarm";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { BlockGap } from "../parts/BlockGap";
import { ShareVisitors } from "../parts/ShareVisitors";

export interface ShareDetailParams {
  item: ShareAlarm;
}

/** Lists the visitors of one of the adviser's shares. */
export class ShareDetail extends Screen<ShareDetailParams, { share: ShareAlarm }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  constructor(props: ShareDetail["props"]) {
    super(props);
    // Spreads the existing state first, as a plain assignment would drop what the base class has
    // put there. The item passed in is only the starting value: `renderBody` reads the share from
    // the state, never from the props.
    this.state = { ...this.state, share: props.item };
  }

  override renderBody() {
    const { share } = this.state;
    return (
      <>
        <Share data={share} isInner />
        <BlockGap />
        <ShareVisitors
          api={api.getAlarmShareSelfDetail}
          shareId={share.shareId}
          isOwn
          emptyTitle="暂无访客信息"
          onFigures={(figures) => this.setState((shown) => ({ share: { ...shown.share, ...figures } }))}
          openTarget={(target) => this.openTarget(target)}
        />
      </>
    );
  }
}
