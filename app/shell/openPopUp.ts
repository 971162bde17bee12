import { enumType } from "@/common/enumType";
import { act } from "@/links/act";
import { isActionEnabled } from "@/links/detectActionEnable";
import { selectTab } from "@/links/selectTab";
import { navigation } from "@/navigation/navigation";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { showToast } from "@/screen/services/toastPlace";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";

/** The window that was tapped has to be gone first. */
const WINDOW_CLOSES_MS = 200;

/** Opens what a tapped window of the analytics service leads to. */
export function openPopUp(link: string): void {
  const user = userStorage.context;
  if (!user || store.getState().app.root !== "after-login") return;
  if (!isActionEnabled(link, user)) {
    showToast("内容正在升级，请您耐心等待");
    return;
  }
  const tappedOn = navigation.frontScreen()?.id;
  const showModal = ({ screen, props }: ScreenToOpen) => {
    // Some links need a query first, and the adviser may have gone on to another screen.
    if (navigation.frontScreen()?.id !== tappedOn) return;
    navigation.showModal({ screen, props: { showType: enumType.showType.MODEL, screenName: screen, ...props } });
  };
  const open = () =>
    act({
      action: link,
      pushModal: showModal,
      // Beneath another screen the tab would stay hidden.
      switchTab: navigation.isTabInFront() ? selectTab : undefined,
      showToast,
      params: { context: { user, token: user.token } },
    });
  setTimeout(() => void open().catch(() => {}), WINDOW_CLOSES_MS);
}
