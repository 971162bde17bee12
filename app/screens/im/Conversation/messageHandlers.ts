import { screenName } from "@/common/screenName";
import { byKind } from "@/components/IM/messageKinds";
import type { ZVIMUIProps } from "@/components/IM/ZVIMUI";
import { act } from "@/links/act";
import { clipboard } from "@/native/clipboard";
import type { Screen } from "@/uiKit";

type Host = Pick<Screen, "showModal" | "showToast" | "showErrorToast" | "openTarget" | "signedIn" | "isInFront">;
type Presses = Pick<ZVIMUIProps, "onMsgContentClick" | "onMsgContentLongClick" | "onLinkTextClick" | "onActionEventClick">;

const nothing = () => {};

/** Returns the handlers for presses on messages. */
export const messageHandlers = (host: Host): Presses => ({
  onMsgContentClick: byKind<void>({
    text: nothing,
    picture: ({ address }) => host.showModal(screenName.GALLERY, { index: 0, images: [address] }),
    notice: nothing,
    other: nothing,
  }),

  async onMsgContentLongClick({ msgText }) {
    host.showToast((await clipboard.setString(msgText)) ? "内容已复制" : "复制失败");
  },

  onLinkTextClick: (uri) => host.showModal(screenName.H5SCREEN, { source: { uri }, title: "" }),

  onActionEventClick({ action }) {
    void act({
      action,
      pushModal: (target) => host.isInFront && host.openTarget(target),
      showToast: (msg) => host.showErrorToast(msg),
      params: { context: host.signedIn },
    });
  },
});
