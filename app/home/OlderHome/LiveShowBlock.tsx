import { LiveShowItem } from "@/cards/cardLibrary";
import { screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { liveShowTarget } from "@/links/liveShowTarget";
import type { LiveShow } from "@/net/records/LiveShow";
import type { CardPage } from "../engine/CardPage";
import { Block } from "./Block";

/** The live show that the enterprise recommends. */
export function LiveShowBlock({ show, page }: { show?: LiveShow; page: CardPage }) {
  return (
    <Block
      title="直播"
      rows={show && [show]}
      onMore={() => page.pushModal(screenName.LIVE_SHOW_LIST)}
      renderRow={(row) => (
        <BaseTouchable key={row.id} style={{ textAlign: "left" }} onPress={() => page.openTarget(liveShowTarget(row.id))}>
          <LiveShowItem data={row} />
        </BaseTouchable>
      )}
    />
  );
}
