import { ImModule } from "@/native/chat/ImModule";
import { alert } from "@/native/dialogs/alert";
import type { Navigator } from "@/navigation/Navigator";
import { imInfoStorage } from "@/storage/imInfoStorage";

interface Host {
  forceImOffline(): void;
  logoutIm(): void;
  reLoginIm(): Promise<void>;
  showToast(text: string): void;
}

/** What follows when another phone has signed in to the adviser's instant messages. */
export class ImOffline {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  /** Of all open screens the one in front asks. Another does so when it comes back, if that is still needed. */
  follow(navigator: Navigator | undefined): () => void {
    let isDue = false;
    const ask = () => {
      if (!isDue || navigator?.isInFront() === false) return;
      isDue = false;
      this.#host.forceImOffline();
    };
    const stops = [
      ImModule.on("forceOffline", () => {
        isDue = true;
        ask();
      }),
      navigator?.onEvent(async ({ id }) => {
        if (id !== "didAppear" || !isDue) return;
        isDue = !(await ImModule.getLoginUser());
        ask();
      }),
    ];
    return () => stops.forEach((stop) => stop?.());
  }

  ask(): void {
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
