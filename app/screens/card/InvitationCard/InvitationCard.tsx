import { createRef } from "react";
import { invitationTexts } from "@/cards/sharing/invitationTexts";
import { image, screenName } from "@/common";
import { shareLink } from "@/components/Share/shareLink";
import { ShareTarget } from "@/components/ShareSelector/ShareTarget";
import { invitationLink } from "@/net/links";
import { Screen } from "@/uiKit";
import { AdviserCardPanel } from "./AdviserCardPanel";
import { loadInvitation } from "./loadInvitation";
import styles from "./InvitationCard.module.css";

export interface InvitationCardParams {
  title?: string;
}

const targets = [
  { name: "微信好友", icon: image.icon.share_wechat },
  { name: "朋友圈", icon: image.icon.share_friends },
  { name: "QQ", icon: image.icon.share_qq },
] as const;

/** Further presses are ignored for this time, because the phone needs a moment to open another app. */
const SHARE_DEBOUNCE_MS = 1000;

/** Invites customers with the adviser's card, which can be shared as a link or saved as a picture. */
export class InvitationCard extends Screen<InvitationCardParams, { isComplete: boolean }> {
  readonly #inviter = this.requiredQuery(() => loadInvitation(this.token));
  readonly #panel = createRef<HTMLDivElement>();

  constructor(props: InvitationCard["props"]) {
    super(props);
    this.state = { ...this.state, isComplete: false };
  }

  readonly #share = this.oneAtATime(async (target: (typeof targets)[number]["name"]) => {
    const { id } = await this.startShare();
    if (!id) return;
    const inviter = this.#inviter.data!;
    const url = await invitationLink(inviter, id);
    // Doesn't open WeChat or QQ if the adviser has opened another screen meanwhile.
    if (!this.isInFront) return;
    shareLink({
      shareType: target,
      ...invitationTexts(inviter),
      img: inviter.pictureUrl,
      url,
      onPress: ({ success, message = "" }) => {
        if (!success || message.includes("2008")) this.showToast(message);
      },
    });
  });

  readonly #save = this.oneAtATime(async () => {
    if (this.state.isComplete) await this.savePicture(this.#panel.current);
    else this.showToast("名片还没有加载出来，请稍候或重新打开");
  });

  override renderHeader() {
    const edit = () => this.pushModal(screenName.STUDIO_SHARE_EDIT, { source: "Card" });
    return this.headerWith({ rightIcon: image.icon.edit, rightLabel: "编辑名片", onPressRight: edit });
  }

  override renderBody() {
    const { data: inviter } = this.#inviter;
    const { isComplete } = this.state;
    if (!inviter) return null;
    return (
      <>
        <AdviserCardPanel
          ref={this.#panel}
          inviter={inviter}
          isComplete={isComplete}
          onComplete={() => this.setState({ isComplete: true })}
        />
        <section className={styles.sharing} aria-labelledby="share-to">
          <h2 id="share-to">分享到</h2>
          <div className={styles.targets}>
            {targets.map(({ name, icon }) => (
              <ShareTarget
                key={name}
                name={name}
                icon={icon}
                debounceMillisecond={SHARE_DEBOUNCE_MS}
                onPress={() => void this.#share(name)}
              />
            ))}
            <ShareTarget
              name="保存图片"
              icon={image.studio.shareSave}
              debounceMillisecond={SHARE_DEBOUNCE_MS}
              onPress={() => void this.#save()}
            />
          </div>
        </section>
      </>
    );
  }
}
