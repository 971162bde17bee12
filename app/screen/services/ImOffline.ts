import { ImModule } from "@/native/chat/ImModule";
import type { Unsubscribe } from "@/native/createSignal";
import { alert } from "@/native/dialogs/alert";
import type { Navigator } from "@/navigation/Navigator";
import { imInfoStorage } from "@/storage/imInfoStorage";

interface Host {
  forceImOffline(): void;
  logoutIm(): void;
  reLoginIm(): Promise<void>;
  showToast(text: string): void;
}

/** The screens that were open when another phone signed in. The first of them that is in front shows the alert for all. */
const due = new Set<ImOffline>();

/** Alerts the adviser when another phone has signed in to the same instant messages. */
export class ImOffline {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  /**
   * Shows the alert when another phone signs in. If the screen isn't in front, the alert is shown when the screen comes
   * back, but only if the adviser is still signed out of the instant messages by then.
   */
  subscribe(navigator: Navigator | undefined): Unsubscribe {
    const showIfDue = () => {
      if (!due.has(this) || navigator?.isInFront() === false) return;
      due.clear();
      this.#host.forceImOffline();
    };
    const stops = [
      ImModule.on("forceOffline", () => {
        due.add(this);
        // Waits until all screens have received the event.
        queueMicrotask(showIfDue);
      }),
      navigator?.onEvent(async ({ id }) => {
        if (id !== "didAppear" || !due.has(this)) return;
        if (await ImModule.getLoginUser()) due.clear();
        showIfDue();
      }),
      () => due.delete(this),
    ];
    return () => stops.forEach((stop) => stop?.());
  }

  showAlert(): void {
    const buttons = [
      { text: "退出", onPress: () => this.#host.logoutIm() },
      { text: "重新登录", onPress: () => void this.#host.reLoginIm() },
    ];
    alert("下线通知", "您的账号在另一设备登录，如非本人操作请确认是否账号密码泄露。", buttons, { cancelable: false });
  }

  async signInAgain(): Promise<void> {
    const info = await imInfoStorage.getImInfo();
    if (!info) return;
    try {
      const { code } = JSON.parse(await ImModule.login(info)) as { code: number };
      if (code !== 0) throw new Error(String(code));
    } catch (error) {
      this.#host.showToast(`登录im失败：${error instanceof Error ? error.message : String(error)}`);
    }
  }
}
