/*
 * Loads the experts together with the conversation's members, lets the adviser tick rows, and
 * sends the ticked ones when the header button is pressed. Depending on `type`, they go into a new
 * group, which is then opened, or into an existing one, after which the screen closes. The
 * selection is kept as ids in the state, while membership is looked up in the loaded data, so both
 * the rows and the request derive from the same two sources.
 */
import { api, image, screenName } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import { ImModule } from "@/native/chat/ImModule";
import type { ImExpert } from "@/net/records/ImExpert";
import { withFallbackMessage } from "@/net/withMessage";
import { Screen, RoundPicture } from "@/uiKit";
import { type ExpertPickerParams, EXPERT_PICKER_TYPE } from "../parts/EXPERT_PICKER_TYPE";
import { loadExperts } from "./loadExperts";
import styles from "./ExpertPicker.module.css";

interface ExpertPickerState {
  /** The `employeeId` of each chosen expert. An expert who is listed in two sections is selected in both. */
  chosen: readonly number[];
}

/**
 * Derived from the request of `addChatGroup`, and used for `inviteChatGroup` as well, so both
 * paths share one list.
 */
type Invited = Parameters<typeof api.addChatGroup>[0]["user"];

/** Picks experts for a new group chat or an existing one. */
export class ExpertPicker extends Screen<ExpertPickerParams, ExpertPickerState> {
  readonly #experts = this.requiredQuery(() => loadExperts(this.signedIn.user, this.props));

  constructor(props: ExpertPicker["props"]) {
    super(props);
    // Spreads the state set up by `Screen` first, because replacing it would lose the base class's
    // own entries.
    this.state = { ...this.state, chosen: [] };
  }

  /**
   * `data` can be asserted, because the callers only pass experts taken from the loaded sections.
   */
  readonly #isMember = ({ identifier }: ImExpert) => this.#experts.data!.members.includes(identifier!);

  readonly #isChosen = ({ employeeId }: ImExpert) => this.state.chosen.includes(employeeId);

  /**
   * Computes from the previous state, so quick presses in a row build on each other: with `[106]`,
   * pressing 280001 gives `[106, 280001]`, and pressing 106 then gives `[280001]`.
   */
  readonly #toggle = ({ employeeId: pressed }: ImExpert) =>
    this.setState(({ chosen }) => ({
      chosen: chosen.includes(pressed) ? chosen.filter((one) => one !== pressed) : [...chosen, pressed],
    }));

  /**
   * Resolves to whether the submission succeeded. After `false` the button works again, so a
   * refusal or an empty selection can be corrected; after `true` further presses do nothing.
   */
  readonly #finish = this.submitOnce(async () => {
    const experts = (this.#experts.data?.sections ?? []).flatMap((section) => section.experts);
    // Goes through the rows and not through `chosen`, because the request also needs each expert's
    // `entId`. Members are left out here as well, whatever the selection holds.
    const user = experts
      .filter((expert) => this.#isChosen(expert) && !this.#isMember(expert))
      .map(({ employeeId: userId, entId }) => ({ userId, entId }));
    if (user.length > 0)
      return this.props.type === EXPERT_PICKER_TYPE.NEW
        ? this.#openGroup(this.props.toIdentifier, user)
        : this.#invite(this.props.groupId, user);
    // Reached when nobody is left to invite, also if the only ticked rows are those of members.
    this.showToast("请选择专家");
    return false;
  });

  async #openGroup(identifier: string, user: Invited): Promise<boolean> {
    const sent = { userId: this.signedIn.user.id, identifier, user };
    const { success, data } = await this.callServer(withFallbackMessage(api.addChatGroup, "添加群聊失败"), sent);
    // `||` also replaces an empty name, which `??` would keep.
    const group = { title: data?.name || "群聊", convType: ImModule.TIM_GROUP, sender: data?.groupId };
    // The group exists on the server even if the adviser has left the screen meanwhile. Opening it
    // then would interrupt whatever is shown now, so a toast reports it instead.
    if (success && this.lifetime.isOver) this.showToast("群聊已创建");
    else if (success) this.showModal(screenName.IM_CONVERSATION_DETAIL, { data: group });
    return success;
  }

  async #invite(groupId: string, user: Invited): Promise<boolean> {
    const sent = { groupId, userId: this.signedIn.user.id, user };
    const { success } = await this.callServer(withFallbackMessage(api.inviteChatGroup, "邀请失败"), sent);
    // Closes the screen only on success. After a refusal it stays open with the selection intact.
    if (success) this.backWithToast("邀请成功");
    return success;
  }

  override renderHeader() {
    return this.headerWith({ rightTitle: "完成", onPressRight: this.#finish });
  }

  override renderBody() {
    const sections = this.#experts.data?.sections;
    // `sections` is undefined until the data has loaded, so this matches only a loaded result
    // without experts.
    if (sections?.length === 0) return this.renderEmpty({ source: image.icon.empty, title: "暂无专家" });
    return sections?.map(({ title, experts }) => (
      <section key={title} className={styles.section} aria-label={title}>
        <h2>{title}</h2>
        {experts.map((expert, index) => (
          <ExpertRow
            key={index}
            expert={expert}
            isMember={this.#isMember(expert)}
            isChosen={this.#isChosen(expert)}
            onPress={this.#toggle}
          />
        ))}
      </section>
    ));
  }
}

interface ExpertRowProps {
  expert: ImExpert;
  /** True for members of the conversation, who are always selected. */
  isMember: boolean;
  isChosen: boolean;
  onPress: (expert: ImExpert) => void;
}

function ExpertRow({ expert, isMember, isChosen, onPress }: ExpertRowProps) {
  const { headUrl, expertName, employeeName } = expert;
  // A member is ticked without being in `chosen`, so the tick doesn't mean that the expert will be
  // invited.
  const isChecked = isMember || isChosen;
  return (
    <BaseTouchable
      isRow
      className={styles.row}
      aria-pressed={isChecked}
      disabled={isMember}
      debounceMillisecond={0}
      onPress={() => onPress(expert)}
    >
      <img src={isChecked ? image.icon.selected : screenPictures.chat.unselected} alt="" />
      <RoundPicture uri={headUrl} size={40} blank={image.studio.im.defaultAvator} />
      <span data-lines={1}>{expertName || employeeName || "-"}</span>
    </BaseTouchable>
  );
}
