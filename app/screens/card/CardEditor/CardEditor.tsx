import { api, screenName } from "@/common";
import type { PictureSource } from "@/native/pictures/imagePicker";
import type { ApiResult } from "@/net/call";
import type { CardRecord, MyInfo } from "@/net/calls/adviser";
import { Query } from "@/net/Query";
import { saveWithCurrentData } from "@/net/saveWithCurrentData";
import { withFallbackMessage } from "@/net/withMessage";
import { pictureSourceSheet } from "@/screen/ActionSheet/pictureSheets";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { changePortrait } from "@/screen/services/changePortrait";
import { updateStoredUser, reloadStoredUser } from "@/store/updateStoredUser";
import { Card, HSpaceing, Screen } from "@/uiKit";
import type { CardField, CardRights } from "./cardFields";
import { cardRows } from "./cardRows";
import { cardToSend } from "./cardToSend";

interface LoadedCard {
  card: MyInfo;
  rights: CardRights;
}

export interface CardEditorParams {
  source: "Card";
}

/** Edits the adviser's business card. A new portrait is saved at once, everything else with 保存. */
export class CardEditor extends Screen<CardEditorParams, { edited: CardRecord }> {
  static override readonly screenOptions: ScreenOptions = { title: "编辑名片" };

  readonly #loaded = this.requiredQuery(loadCard);

  constructor(props: CardEditor["props"]) {
    super(props);
    this.state = { ...this.state, edited: {} };
  }

  #edit(changes: CardRecord): void {
    this.setState(({ edited }) => ({ edited: { ...edited, ...changes } }));
  }

  #editField({ name, key, editor }: CardField): void {
    this.pushModal(screenName.EDITOR, {
      title: name,
      placeholder: `输入${name}`,
      value: { ...this.#loaded.data?.card, ...this.state.edited }[key],
      ...editor,
      onChangeValue: (written) => this.#edit({ [key]: written }),
    });
  }

  async #changePortrait(from: PictureSource): Promise<void> {
    const pictureUrl = await changePortrait(this, this.signedIn.user, from);
    if (pictureUrl) this.#loaded.setData(({ card, rights }) => ({ card: { ...card, pictureUrl }, rights }));
  }

  readonly #save = this.submitOnce(async () => {
    const { success } = await this.callServer(this.#send, this.state.edited);
    if (success) this.backWithToast("保存成功");
    return success;
  });

  /**
   * Saves the card on the server and in the data on the phone, even if the screen closes meanwhile. The platform stores a card as a
   * whole, so the fields that the enterprise may have changed since the screen was opened are loaded again.
   */
  readonly #send = (edited: CardRecord) =>
    saveWithCurrentData(new Query(api.getMyInfo), "getMyInfo", async (current) => {
      const card = cardToSend(current, edited);
      const reply = await withFallbackMessage(api.updateMyCard, "保存失败")(card);
      // Leaves out the portrait, because a newer one may have been stored since the card was loaded.
      if (reply.success) await updateStoredUser({ ...card, id: this.signedIn.user.id, pictureUrl: undefined });
      else if (reply.unsaved === "maybe") void reloadStoredUser();
      return reply;
    });

  override renderHeader() {
    return this.headerWith({ rightTitle: "保存", rightState: this.#loaded.data !== undefined, onPressRight: this.#save });
  }

  override renderBody() {
    const { card, rights } = this.#loaded.data ?? {};
    if (!card || !rights) return null;
    const press = {
      portrait: () => this.showActionSheet(pictureSourceSheet((from) => void this.#changePortrait(from))),
      field: (field: CardField) => this.#editField(field),
    };
    return (
      <>
        {HSpaceing}
        <Card type="setting" data={{ data: cardRows({ ...card, ...this.state.edited }, rights, press) }} />
      </>
    );
  }
}

/** Loads the card, and which of its fields the adviser may edit. */
async function loadCard(): Promise<ApiResult<LoadedCard>> {
  const [info, config] = await Promise.all([api.getMyInfo(), api.searchCardConfig()]);
  const failure = [info, config].find(({ success }) => !success);
  if (failure || !info.data) return { ...(failure ?? info), success: false, data: undefined };
  return { success: true, data: { card: info.data, rights: config.data?.modifyColumn ?? {} } };
}
