import { enumType } from "@/common/enumType";
import { act } from "@/links/act";
import { isActionEnabled } from "@/links/detectActionEnable";
import { selectTab } from "@/links/selectTab";
import { navigation } from "@/navigation/navigation";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { showToast } from "@/screen/services/showToast";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";

/** The time until the tapped window has closed. */
const CLOSE_DELAY_MS = 200;

/** Opens the link of a pop-up window of the analytics service after a tap on that window. */
export function openPopUp(link: string): void {
  const user = userStorage.context;
  if (!user || store.getState().app.root !== "after-login") return;
  if (!isActionEnabled(link, user)) {
    showToast("内容正在升级，请您耐心等待");
    return;
  }
  const screenId = navigation.frontScreen()?.id;
  const showModal = ({ screen, props }: ScreenToOpen) => {
    // Some links load data first, and the adviser may have opened another screen meanwhile.
    if (navigation.frontScreen()?.id !== screenId) return;
    navigation.showModal({ screen, props: { showType: enumType.showType.MODEL, screenName: screen, ...props } });
  };
  const open = () =>
    act({
      action: link,
      pushModal: showModal,
      // Below another screen, the new tab wouldn't be visible.
      switchTab: navigation.isTabInFront() ? selectTab : undefined,
      showToast,
      params: { context: { user, token: user.token } },
    });
  setTimeout(() => void open().catch(() => {}), CLOSE_DELAY_MS);
}
