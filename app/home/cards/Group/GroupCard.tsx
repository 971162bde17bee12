import { track } from "@/common";
import type { CardFactory } from "../../engine/CardFactory";
import { AdShowImage } from "../parts/AdShowImage";

const TEAM = "action://team/tab";

/** A picture that opens the manager's team. Only managers see it. The configured link is ignored. */
export const GroupCard: CardFactory = (config, page) => {
  const { manager, independent } = page.context.user;
  const cover = page.pictureAt(config.cover);

  const press = () => {
    track.point({ config });
    page.open(TEAM);
  };

  return function Group() {
    if (!manager || independent || !cover) return null;
    return <AdShowImage uri={cover} name="我的团队" onPress={press} />;
  };
};
