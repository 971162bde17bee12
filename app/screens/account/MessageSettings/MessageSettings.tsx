import { api } from "@/common";
import type { User } from "@/common/User";
import { appState } from "@/native/appState";
import { DeviceModule } from "@/native/DeviceModule";
import type { MessageSetting } from "@/net/calls/messages";
import { HSpaceing, Screen } from "@/uiKit";
import { alertRows, typeRowsFor } from "./noticeRows";
import { Hint, NoticeSwitches } from "./NoticeSwitches";

interface MessageSettingsState {
  /** The server's record: 1 is on. Every switch is on until it is known. */
  switchSettings?: MessageSetting;
  /** Where the adviser has put switches; nothing for one that went back. */
  changed: Record<string, boolean | undefined>;
  /** Whether the phone lets the app post notices. */
  areNotificationsEnabled: boolean;
}

/** Which notices reach the adviser, and how. */
export class MessageSettings extends Screen<{ user: User }, MessageSettingsState> {
  /** The server's record after all that was asked so far. It is sent whole, so each save needs the outcome of the one before. */
  #stored: Promise<MessageSetting | undefined> = Promise.resolve(undefined);

  constructor(props: MessageSettings["props"]) {
    super(props);
    this.state = { ...this.state, changed: {}, areNotificationsEnabled: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.until(appState.onChange((state) => state === "active" && void this.#readPermission()));
    void this.#readPermission();
    this.#stored = this.#load();
  }

  async #readPermission(): Promise<void> {
    this.setState({ areNotificationsEnabled: await DeviceModule.areNotificationsEnabled() });
  }

  async #load(): Promise<MessageSetting | undefined> {
    const { success, data } = await this.askServer(api.getMessageSetting, {});
    if (!success || !data) return undefined;
    this.setState({ switchSettings: data });
    return data;
  }

  /** Only the phone's own settings change the permission, so the switch goes back to what they say. */
  readonly #openPhoneSettings = async (isOn: boolean) => {
    // Told to the server with the next save.
    this.#stored = this.#stored.then((stored) => stored && { ...stored, receive: Number(isOn) });
    this.setState({ areNotificationsEnabled: isOn }, () => void this.#readPermission());
    await DeviceModule.goToNotificationSetting();
    await this.#readPermission();
  };

  readonly #change = (key: string, isOn: boolean) => {
    this.#move(key, isOn);
    this.#stored = this.#save(this.#stored, key, isOn);
  };

  /** Answers what the server keeps afterwards. Without its record nothing is saved, or the other settings would be lost. */
  async #save(before: Promise<MessageSetting | undefined>, key: string, isOn: boolean): Promise<MessageSetting | undefined> {
    const stored = (await before) ?? (await this.#load());
    const value = { ...stored, [key]: Number(isOn) };
    const saving = stored && api.saveMessageSetting({ value });
    const { success, unsaved } = saving ? await this.askServer(() => saving) : { success: false };
    if (!success) {
      this.#move(key, undefined);
      if (unsaved === "maybe") return this.#load();
      // Once the screen has been left no success counts here, but for the next change.
      return (await saving)?.success ? value : stored;
    }
    this.setState({ switchSettings: value });
    this.showToast("设置成功");
    return value;
  }

  #move(key: string, isOn: boolean | undefined): void {
    this.setState(({ changed }) => ({ changed: { ...changed, [key]: isOn } }));
  }

  readonly #isOn = (key: string) => {
    const { switchSettings, changed } = this.state;
    return changed[key] ?? (!switchSettings || switchSettings[key] === 1);
  };

  override renderBody() {
    const switches = { isOn: this.#isOn, onChange: this.#change };
    return (
      <>
        <NoticeSwitches
          rows={[{ key: "receive", name: "接受新消息通知" }]}
          isOn={() => this.state.areNotificationsEnabled}
          onChange={(_key, isOn) => void this.#openPhoneSettings(isOn)}
        />
        {HSpaceing}
        <NoticeSwitches rows={alertRows} {...switches} />
        <Hint minHeight={44}>手机未打开时，收到消息，您可以设置是否需要声音提醒或震动提醒</Hint>
        <NoticeSwitches rows={typeRowsFor(Number(this.props.user.independent) === 1)} {...switches} />
        <Hint minHeight={100}>您可以选择需要新消息通知的类型</Hint>
      </>
    );
  }
}
