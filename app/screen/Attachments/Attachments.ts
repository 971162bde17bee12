import { screenName } from "@/common/screenName";
import type { AttachmentTile } from "@/components/AttachmentTiles/AttachmentTiles";
import type { PickedPicture, PictureSource } from "@/native/pictures/imagePicker";
import type { ApiResult } from "@/net/call";
import { pictureSourceSheet } from "../ActionSheet/pictureSheets";
import type { Screen } from "../Screen";

interface Attachment<Stored> extends AttachmentTile {
  /** The chosen picture. Missing for a file that the platform already had when the form opened. */
  picture?: PickedPicture;
  /** The platform's data of the uploaded file. Missing until the upload has succeeded. */
  stored?: Stored;
}

interface Settings<Stored> {
  maxCount?: number;
  /** Pictures that were chosen before the form opened. */
  pictures?: readonly PickedPicture[];
  /** Uploads a picture as soon as it is chosen. If this function is missing, the pictures are sent with the form. */
  upload?: (picture: PickedPicture) => Promise<ApiResult<Stored>>;
  /** The sheet that offers the camera and the album. */
  sourceSheet?: typeof pictureSourceSheet;
}

type Host = Pick<Screen, "showActionSheet" | "takePictures" | "showModal" | "showToast" | "forceUpdate" | "onUnmount">;

/**
 * Lets the adviser add pictures to a form and remove them, and uploads them. The screen keeps an instance, draws
 * `<AttachmentTiles {...attachments.tiles} />`, and reads `all` when it sends the form.
 */
export class Attachments<Stored = undefined> {
  all: Attachment<Stored>[] = [];
  readonly #host: Host;
  readonly #settings: Settings<Stored>;
  /** Resolves when all uploads have ended. They run one after the other, because several at once could time out on a slow connection. */
  #sending = Promise.resolve();
  /** True once the screen has closed. After that, its pictures can't be read any more. */
  #isOver = false;

  constructor(host: Host, settings: Settings<Stored> = {}) {
    this.#host = host;
    this.#settings = settings;
    host.onUnmount(() => void (this.#isOver = true));
    this.#add(settings.pictures ?? []);
  }

  get tiles() {
    return {
      tiles: this.all,
      onPress: this.#press,
      onRemove: this.#remove,
      onAdd: this.#freeCount > 0 ? this.#openSourceSheet : undefined,
    };
  }

  /** The reason why the form can't be sent yet. */
  get submitError(): string | undefined {
    if (this.all.some(({ upload }) => upload === "failed")) return "有图片上传失败，请重试或删除";
    return this.all.some(({ upload }) => upload === "running") ? "图片正在上传，请稍候" : undefined;
  }

  /** Uploads all pictures that have no `stored` data, for example after a failure. Returns whether every picture has been uploaded. */
  async complete(): Promise<boolean> {
    await this.#sending;
    for (const attachment of this.all) if (attachment.stored === undefined) this.#send(attachment);
    this.#host.forceUpdate();
    await this.#sending;
    return this.all.every(({ stored }) => stored !== undefined);
  }

  /** Shows the files that the platform already has. */
  restore(files: readonly { uri: string; stored: Stored }[]): void {
    this.all = [...files];
    this.#host.forceUpdate();
  }

  #add(pictures: readonly PickedPicture[]): void {
    const added = pictures
      .slice(0, this.#freeCount)
      .map((picture): Attachment<Stored> => ({ uri: picture.uri, small: picture.small, picture }));
    this.all = [...this.all, ...added];
    added.forEach((attachment) => this.#send(attachment));
  }

  get #freeCount(): number {
    return (this.#settings.maxCount ?? Infinity) - this.all.length;
  }

  readonly #openSourceSheet = (): void => {
    const { sourceSheet = pictureSourceSheet } = this.#settings;
    this.#host.showActionSheet(sourceSheet((from) => void this.#choose(from)));
  };

  async #choose(from: PictureSource): Promise<void> {
    this.#add(await this.#host.takePictures(from, this.#freeCount));
    this.#host.forceUpdate();
  }

  readonly #press = (index: number): void => {
    const pressed = this.all[index]!;
    if (pressed.upload !== "failed") return this.#host.showModal(screenName.GALLERY, { images: this.all.map(({ uri }) => uri), index });
    this.#send(pressed);
    this.#host.forceUpdate();
  };

  readonly #remove = (index: number): void => {
    this.all = this.all.toSpliced(index, 1);
    this.#host.forceUpdate();
  };

  #send(attachment: Attachment<Stored>): void {
    const { upload } = this.#settings;
    const { picture } = attachment;
    if (!upload || !picture) return;
    attachment.upload = "running";
    this.#sending = this.#sending.then(async () => {
      if (this.#isOver || !this.all.includes(attachment)) return;
      const { success, data, msg } = await upload(picture);
      // Keeps the data even if the screen has closed, because a save may be waiting for them.
      if (!this.all.includes(attachment)) return;
      attachment.upload = success ? undefined : "failed";
      attachment.stored = data;
      if (!success) this.#host.showToast(msg || "图片上传失败，请重试");
      this.#host.forceUpdate();
    });
  }
}
