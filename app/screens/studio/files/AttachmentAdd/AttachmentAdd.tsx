/*
 * Lets the user adjust the chosen photos, add a remark and upload both together. The photos arrive
 * in the props and are then managed by `Attachments`, whose current list is what gets sent.
 * `isFromAppoint` decides whether they go to a reservation or a customer. Leaving and uploading
 * both ask for confirmation first, and a successful upload closes the screen.
 */
import { api } from "@/common";
import { revokePictures, type PickedPicture } from "@/native/pictures/imagePicker";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { Id } from "@/net/records/Id";
import { Attachments, AttachmentTiles, Card, HSpaceing, Screen } from "@/uiKit";
import { MAX_PHOTOS } from "../MAX_PHOTOS";

interface Common {
  photos: readonly PickedPicture[];
}

interface ForReservation {
  isFromAppoint: true;
  /** The `kroId` in the reservation's `otherInfo`. */
  valueId: Id;
}

interface ForCustomer {
  isFromAppoint?: false;
  /** The customer's id. */
  valueId: Id;
  /**
   * Required only for a customer, since the call for reservations takes no `classify`.
   */
  classify: Id;
}

export type AttachmentAddParams = Common & (ForReservation | ForCustomer);

/** Uploads photos with a remark to a reservation or a customer. */
export class AttachmentAdd extends Screen<AttachmentAddParams, { memo: string }> {
  readonly #photos: Attachments;

  constructor(props: AttachmentAdd["props"]) {
    super(props);
    // Spreading keeps the state that the `Screen` constructor has already set.
    this.state = { ...this.state, memo: "" };
    this.#photos = new Attachments(this, { maxCount: MAX_PHOTOS, pictures: props.photos });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // The photos must stay readable until the screen closes, because they are both displayed and
    // uploaded from their `uri`.
    this.onUnmount(() => revokePictures(this.props.photos));
  }

  readonly #leave = this.confirmAndSubmit("退出此次编辑", async () => {
    this.back();
    return true;
  });

  readonly #upload = this.confirmAndSubmit("确定上传附件吗?", async () => {
    // `#send` is initialized further down, which works because it is read only when this callback
    // runs.
    const { success } = await this.callServer(this.#send);
    // After a failure the screen stays open, so the photos and the remark aren't lost.
    if (success) this.showToast("添加成功", () => this.back());
    return success;
  });

  readonly #send = () => {
    const { props } = this;
    const { memo } = this.state;
    const files = this.#photos.all.map(({ uri, picture }) => ({ name: "files", filename: picture?.name ?? "", data: uri }));
    // This check also narrows the type of `props`: `classify` can be read only after the
    // reservation case has returned.
    if (props.isFromAppoint) return api.addReserveAttachment({ objId: props.valueId, memo }, files);
    return api.uploadAttachment({ customerId: props.valueId, classify: props.classify, memo }, files);
  };

  override onNavigatorEvent(event: NavigatorEvent): void {
    // The back key asks the same question as the cancel button. Other events go on to `Screen`.
    if (event.id === "backPress") void this.#leave();
    else super.onNavigatorEvent(event);
  }

  override renderHeader() {
    return this.headerWith({
      leftTitle: "取消",
      onPressLeft: this.#leave,
      rightTitle: "确定",
      rightState: this.#photos.all.length > 0,
      onPressRight: this.#upload,
    });
  }

  override renderBody() {
    return (
      <>
        <AttachmentTiles {...this.#photos.tiles} />
        {HSpaceing}
        <Card
          type="textarea"
          maxLength={200}
          data={{ placeholder: "请填写备注", height: 170, visibleWordCount: true }}
          onChangeText={(memo) => this.setState({ memo })}
        />
      </>
    );
  }
}
