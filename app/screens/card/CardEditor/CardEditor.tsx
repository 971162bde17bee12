import { api, screenName } from "@/common";
import type { PictureSource } from "@/native/pictures/imagePicker";
import type { CardRecord, MyInfo } from "@/net/calls/adviser";
import { orSay } from "@/net/orSay";
import { telling } from "@/net/telling";
import { askPictureSource } from "@/screen/ActionSheet/pictureSheets";
import { changePortrait } from "@/screen/services/changePortrait";
import { keepCard, renewCard } from "@/store/keepCard";
import { Card, HSpaceing, Screen } from "@/uiKit";
import type { CardField, CardRights } from "./cardFields";
import { cardRows } from "./cardRows";
import { cardToSend } from "./cardToSend";
import { loadCard } from "./loadCard";

export interface CardEditorParams {
  /** Who opens it: "Card". */
  source: string;
  /** Told true once the card has been saved, or may have been. */
  updateCard?: (isSaved: boolean) => void;
}

interface State {
  /** As the server has it. Nothing shows before. */
  card?: MyInfo;
  edited: CardRecord;
  rights: CardRights;
}

/** What customers read on the adviser's business card. Edits stay here until they are saved, but for the portrait. */
export class CardEditor extends Screen<CardEditorParams, State> {
  static override readonly frame = { title: "编辑名片" };

  constructor(props: CardEditor["props"]) {
    super(props);
    this.state = { ...this.state, edited: {}, rights: {} };
  }

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { data } = await this.untilLoaded(loadCard);
    this.setState(data);
  }

  #edit(changes: CardRecord): void {
    this.setState(({ edited }) => ({ edited: { ...edited, ...changes } }));
  }

  #editField({ name, key, editor }: CardField): void {
    const { card, edited } = this.state;
    this.pushModal(screenName.EDITOR, {
      title: name,
      placeholder: `输入${name}`,
      value: { ...card, ...edited }[key],
      ...editor,
      onChangeValue: (written) => this.#edit({ [key]: written }),
    });
  }

  async #changePortrait(from: PictureSource): Promise<void> {
    const pictureUrl = await changePortrait(this, this.signedIn.user, from);
    if (pictureUrl) this.#edit({ pictureUrl });
  }

  readonly #save = this.once(async () => {
    const { card, edited } = this.state;
    const send = telling(this.#send, () => this.props.updateCard?.(true));
    const { success } = await this.askServer(send, cardToSend(card!, edited));
    if (success) this.showToast("保存成功", () => this.back());
    return success;
  });

  /** The card has changed also for whoever has left the screen meanwhile. */
  readonly #send = async (card: CardRecord) => {
    const reply = await orSay(api.updateMyCard, "保存失败")(card);
    // The portrait was kept once it had been uploaded, which may have been a moment ago.
    if (reply.success) await keepCard({ ...card, id: this.signedIn.user.id, pictureUrl: undefined });
    else if (reply.unsaved === "maybe") await renewCard();
    return reply;
  };

  override renderHeader() {
    return this.headerWith({ rightTitle: "保存", rightState: Boolean(this.state.card), onPressRight: this.#save });
  }

  override renderBody() {
    const { card, edited, rights } = this.state;
    if (!card) return null;
    const press = {
      portrait: () => this.showActionSheet(askPictureSource((from) => void this.#changePortrait(from))),
      field: (field: CardField) => this.#editField(field),
    };
    return (
      <>
        {HSpaceing}
        <Card type="setting" data={{ data: cardRows({ ...card, ...edited }, rights, press) }} />
      </>
    );
  }
}
