import { imgAddressOf, isImgMsgText } from "@/common/objectUtils/chatTexts";
import { screenName } from "@/common/screenName";
import type { ZVIMUIProps } from "@/components/IM/ZVIMUI";
import { act } from "@/links/act";
import { clipboard } from "@/native/clipboard";
import type { Screen } from "@/uiKit";

type Host = Pick<Screen, "showModal" | "showToast" | "follow" | "state" | "token">;
type Presses = Pick<ZVIMUIProps, "onMsgContentClick" | "onMsgContentLongClick" | "onLinkTextClick" | "onActionEventClick">;

/** What follows when something in a chat is pressed. */
export const messagePresses = (host: Host): Presses => ({
  onMsgContentClick({ msgText }) {
    if (isImgMsgText(msgText)) host.showModal(screenName.GALLERY, { index: 0, images: [imgAddressOf(msgText)] });
  },

  async onMsgContentLongClick({ msgText }) {
    host.showToast((await clipboard.setString(msgText)) ? "内容已复制" : "复制失败");
  },

  onLinkTextClick: (uri) => host.showModal(screenName.H5SCREEN, { source: { uri }, title: "" }),

  onActionEventClick({ action }) {
    const { user } = host.state;
    void act({
      action,
      pushModal: (target) => host.follow(target),
      showToast: (msg) => host.showToast(msg),
      params: { context: { user: user!, token: host.token! } },
    });
  },
});
