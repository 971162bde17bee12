import { alert } from "@/native/alert";
import { ImModule } from "@/native/ImModule";
import { imInfoStorage } from "@/storage/imInfoStorage";

interface Host {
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
