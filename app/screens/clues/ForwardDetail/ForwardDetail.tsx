/*
 * Shows one forward above the visitors it brought. The forward is drawn at once from the `item`
 * that the previous screen passed. When `ShareVisitors` reports figures, they are merged into the
 * state and the record is drawn again with them.
 */
import { Record } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { ForwardAlarm } from "@/net/records/Alarm";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Divider, Screen } from "@/uiKit";
import { BlockGap } from "../parts/BlockGap";
import { ShareVisitors } from "../parts/ShareVisitors";

export interface ForwardDetailParams {
  item: ForwardAlarm;
}

/**
 * Leaves an empty space of 32 below the last visitor.
 */
const drawEnd = () => <Divider height={32} backgroundColor="transparent" />;

/** Lists the visitors who came because a friend forwarded the adviser's share. */
export class ForwardDetail extends Screen<ForwardDetailParams, { forward: ForwardAlarm }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  constructor(props: ForwardDetail["props"]) {
    super(props);
    // The forward is copied into the state because its figures change later, while props are
    // read-only. Spreading `this.state` first keeps whatever the base class has put there.
    this.state = { ...this.state, forward: props.item };
  }

  /**
   * The figures are merged into the latest state, so fields they don't contain, such as `shareId`,
   * stay as they were. `openTarget` is wrapped in an arrow function to keep its `this`.
   */
  override renderBody() {
    const { forward } = this.state;
    return (
      <>
        <Record data={forward} isFromDetail />
        <BlockGap />
        <ShareVisitors
          api={api.getAlarmShareOtherDetail}
          shareId={forward.shareId}
          emptyTitle="暂无转发信息"
          renderFooter={drawEnd}
          onFigures={(figures) => this.setState((shown) => ({ forward: { ...shown.forward, ...figures } }))}
          openTarget={(target) => this.openTarget(target)}
        />
      </>
    );
  }
}
