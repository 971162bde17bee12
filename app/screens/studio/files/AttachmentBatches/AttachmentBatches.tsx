/*
 * Loads uploads through the `api` and `param` it is given and shows each as a `BatchCard`, whose
 * callbacks lead back here to open, browse or delete. `isFromAppoint` tells the two kinds of owner
 * apart and decides which deletion call is used and which ids the upload screen receives. Adding
 * runs from the header through the choice of a source and the picking of photos to that screen. A
 * deletion removes the row from the list directly, without loading it again.
 */
import { createRef } from "react";
import { api, convertDate, image, screenName } from "@/common";
import type { FlatListHandle, ListEntry } from "@/components/FlatList/FlatList";
import type { PictureSource } from "@/native/pictures/imagePicker";
import type { AttachmentBatch } from "@/net/records/AttachmentBatch";
import type { FileRecord } from "@/net/records/FileRecord";
import type { Id } from "@/net/records/Id";
import { pictureSourceSheet } from "@/screen/ActionSheet/pictureSheets";
import { openFile } from "@/screen/openFile";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import { MAX_PHOTOS } from "../MAX_PHOTOS";
import { BatchCard } from "./BatchCard";

/**
 * Together with `CustomerFiles` this forms a union told apart by `isFromAppoint`, which ties each
 * API call to the shape of its `param`.
 */
interface ReservationFiles {
  api: typeof api.getReserveAttachment;
  /** `value` is the `kroId` in the reservation's `otherInfo`. */
  param: { value: Id };
  isFromAppoint: true;
  /** Set for a cooperating adviser's reservation, because only that adviser may add files. */
  isReadOnly?: boolean;
}

interface CustomerFiles {
  api: typeof api.getCustomerAttachmentByClassify;
  param: { objId: Id; classify: Id };
  isFromAppoint?: false;
}

export type AttachmentBatchesParams = (ReservationFiles | CustomerFiles) & { title?: string };

/** Lists the uploads for a reservation, or a customer's uploads of one kind (`classify`). An upload can contain several files. */
export class AttachmentBatches extends Screen<AttachmentBatchesParams> {
  /**
   * The `FlatList` scrolls by itself.
   */
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<AttachmentBatch>>();

  readonly #chooseSource = (): void => this.showActionSheet(pictureSourceSheet((from) => void this.#add(from)));

  async #add(from: PictureSource): Promise<void> {
    const photos = await this.takePictures(from, MAX_PHOTOS);
    // With no photos, for instance after a cancelled choice, there is nothing to upload and the
    // screen stays as it is.
    if (photos.length === 0) return;
    const { props } = this;
    // The two kinds name their owner differently: `value` for a reservation and `objId` for a
    // customer both become `valueId`. Only the customer's case adds `classify`.
    const owner = props.isFromAppoint
      ? ({ isFromAppoint: true, valueId: props.param.value } as const)
      : { valueId: props.param.objId, classify: props.param.classify };
    this.showModal(screenName.STUDIO_APPOINT_ATTACHMENT_ADD, { ...owner, photos });
  }

  #showActions(batch: AttachmentBatch): void {
    const choices = [{ name: "删除附件", isDanger: true, onPress: () => void this.#delete(batch) }];
    this.showActionSheet({ title: "选择操作方式", choices });
  }

  readonly #delete = this.oneAtATime(async ({ id, createTime }: AttachmentBatch) => {
    const time = convertDate(createTime, "yyyymmddhhmmss");
    // Without a readable time the question just says "this attachment" instead of leaving a gap.
    if (!(await this.confirm(`确定要删除${time ? `${time}上传的` : "该"}附件吗?`))) return;
    const remove = this.props.isFromAppoint ? api.deleteReserveAttachment : api.deleteAttachment;
    const { success } = await this.callServer(remove, { value: id });
    // The row must stay if the server didn't delete the upload.
    if (!success) return;
    // Removes the whole upload with its files. The `?.` covers the case that the list is no longer
    // mounted when the answer arrives.
    this.#list.current?.removeRows((batch) => batch.id === id);
    this.showToast("删除成功");
  });

  #open({ fileType, fileUrl: uri, fileName: title, snapFile: avatar }: FileRecord): void {
    openFile({ fileType, uri, title, avatar }, this);
  }

  override renderHeader() {
    // `isReadOnly` hides only the button for adding. Whether an upload can be deleted depends on
    // its own `modify`.
    if (this.props.isFromAppoint && this.props.isReadOnly) return this.headerWith();
    return this.headerWith({ rightIcon: image.icon.add, rightLabel: "添加附件", onPressRight: this.#chooseSource });
  }

  /**
   * Keeps one function for the life of the screen, so rendering again doesn't hand the list a new
   * `renderItem`.
   */
  readonly #renderBatch = ({ item }: ListEntry<AttachmentBatch>) => (
    <BatchCard
      batch={item}
      onMore={() => this.#showActions(item)}
      onOpen={(file) => this.#open(file)}
      onBrowse={(images, index) => this.showModal(screenName.GALLERY, { images, index })}
    />
  );

  override renderBody() {
    const { props } = this;
    const list = { ref: this.#list, renderItem: this.#renderBatch, empty: { title: "暂无数据" } };
    // Both branches look the same, but each sees a narrowed type in which `api` and `param` belong
    // together. Merged into one, the types would no longer match up.
    return props.isFromAppoint ? (
      <FlatList {...list} api={props.api} param={props.param} />
    ) : (
      <FlatList {...list} api={props.api} param={props.param} />
    );
  }
}
