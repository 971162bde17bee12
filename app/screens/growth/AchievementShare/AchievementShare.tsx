import { createRef } from "react";
import { global, image, storage, track } from "@/common";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { isKroPlexa } from "@/common/isKro";
import type { User } from "@/common/User";
import { checkMiniProgram } from "@/components/Share/miniProgramPage";
import { ShareTarget } from "@/components/ShareSelector/ShareTarget";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { display } from "@/native/display";
import { Query } from "@/net/Query";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { CurrentCode } from "@/screen/services/CurrentCode";
import { PictureCopy, Screen } from "@/uiKit";
import type { MedalTier } from "../TalentBoard/medals/rankSort";
import { AchievementCard } from "./AchievementCard";
import styles from "./AchievementShare.module.css";

export interface AchievementShareParams {
  /** The medal that has been earned. */
  card: MedalTier;
  user?: User;
}

interface State {
  /** The logo of the enterprise that the adviser has chosen. Only in Plexa. */
  logo?: string;
}

const { friend, network, folding } = image.talent;

const shareActions: readonly { name: WechatTarget; icon: string; event: string }[] = [
  { name: "微信好友", icon: friend, event: "share_friends" },
  { name: "朋友圈", icon: network, event: "share_circle" },
];

const BACKGROUND = "#364152";
/** The screen width in px for which the card was designed. Narrower screens show the card smaller, but share it in full size. */
const DESIGN_WIDTH = 375;

/** Shares a medal in WeChat, as a picture with a mini-program code that opens the adviser's page. */
export class AchievementShare extends Screen<AchievementShareParams, State> {
  static override navigatorStyle = { statusBarColor: BACKGROUND, statusBarTextColorScheme: "light" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #code = new CurrentCode(this, (share) => share.adviserCode(this.signedIn.user));
  readonly #copy = createRef<HTMLDivElement>();
  /** Loads whether the enterprise has a mini-program. Without one, the card has no code. */
  readonly #miniProgram = new Query(checkMiniProgram);

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(
      this.#miniProgram.subscribe(() => {
        this.forceUpdate();
        if (this.#miniProgram.data) this.#code.load();
      }),
    );
    void this.#loadLogo();
  }

  async #loadLogo(): Promise<void> {
    if (!isKroPlexa()) return;
    const enterprise = await storage.get<EnterpriseInfo>(global.STORAGE_GLOBAL_ENTERPRISE_INFO);
    this.setState({ logo: enterprise?.logo });
  }

  readonly #prepareCode = async () => {
    const { data: hasMiniProgram } = await this.#miniProgram.loadIfNeeded();
    if (hasMiniProgram) await this.#code.ensureFresh();
    return { success: true };
  };

  readonly #share = this.oneAtATime(async ({ name, event }: (typeof shareActions)[number]) => {
    track.point({ config: { _name: "talent" } }, event);
    const { success: isReady } = await this.callServer(this.#prepareCode);
    const { share } = this.#code;
    if (!isReady || !(await this.sharePicture(this.#copy.current, name))) return;
    void share.record(name, {
      "respondent.realm": "MICRO_MARKETING",
      "respondent.entityId": this.signedIn.user.entId,
      title: "线索达人榜",
    });
    // Loads the next share's code in advance, because phones allow a share only shortly after a tap.
    if (this.#miniProgram.data) void this.#code.ensureFresh();
  });

  override renderHeader() {
    return this.headerWith({ style: { backgroundColor: BACKGROUND }, title: "分享你的成就", leftIcon: folding, leftLabel: "关闭" });
  }

  override renderBody() {
    const { logo } = this.state;
    const { user } = this.signedIn;
    const card = (
      <AchievementCard
        tier={this.props.card}
        user={user}
        logo={logo}
        hasCode={this.#miniProgram.data === true}
        code={this.#code.current?.picture}
      />
    );
    return (
      <div className={styles.page} style={{ background: BACKGROUND }}>
        <div className={styles.place} style={{ zoom: Math.min(1, display.width / DESIGN_WIDTH) }}>
          {card}
        </div>
        <PictureCopy ref={this.#copy}>{card}</PictureCopy>
        <div className={styles.targets}>
          {shareActions.map((action) => (
            <ShareTarget
              key={action.name}
              name={action.name}
              icon={action.icon}
              style={{ color: "#fff" }}
              onPress={() => void this.#share(action)}
            />
          ))}
        </div>
      </div>
    );
  }
}
