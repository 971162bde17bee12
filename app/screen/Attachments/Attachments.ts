import { screenName } from "@/common/screenName";
import type { AttachmentTile } from "@/components/AttachmentTiles/AttachmentTiles";
import type { PickedPicture, PictureSource } from "@/native/pictures/imagePicker";
import type { ApiResult } from "@/net/call";
import { askPictureSource } from "../ActionSheet/pictureSheets";
import type { Screen } from "../Screen";

interface Attachment<Stored> extends AttachmentTile {
  /** Missing for what the platform had before. */
  picture?: PickedPicture;
  /** What the platform answered, or had before. */
  stored?: Stored;
}

interface Settings<Stored> {
  maxCount?: number;
  /** Chosen before the form was opened. */
  pictures?: readonly PickedPicture[];
  /** Sends a picture as soon as it is chosen. Without it they wait for the form that they belong to. */
  upload?: (picture: PickedPicture) => Promise<ApiResult<Stored>>;
  /** The sheet that asks for the camera or the album. */
  askSource?: typeof askPictureSource;
}

type Host = Pick<Screen, "showActionSheet" | "takePictures" | "showModal" | "showToast" | "forceUpdate" | "onUnmount">;

/**
 * The pictures that an adviser adds to a form: chosen, shown, sent and removed. The screen keeps one of these,
 * draws `<AttachmentTiles {...attachments.tiles} />` and reads `all` when the form is sent.
 */
export class Attachments<Stored = undefined> {
  all: Attachment<Stored>[] = [];
  readonly #host: Host;
  readonly #settings: Settings<Stored>;
  /** One at a time: a slow line would lose several at once. */
  #sending = Promise.resolve();
  /** The pictures can't be read any more once their screen has closed. */
  #isOver = false;

  constructor(host: Host, settings: Settings<Stored> = {}) {
    this.#host = host;
    this.#settings = settings;
    host.onUnmount(() => void (this.#isOver = true));
    this.#take(settings.pictures ?? []);
  }

  get tiles() {
    return { tiles: this.all, onPress: this.#press, onRemove: this.#remove, onAdd: this.#room > 0 ? this.#ask : undefined };
  }

  /** Why the form can't be sent yet. */
  get submitError(): string | undefined {
    if (this.all.some(({ upload }) => upload === "failed")) return "有图片上传失败，请重试或删除";
    return this.all.some(({ upload }) => upload === "running") ? "图片正在上传，请稍候" : undefined;
  }

  /** Sends again whatever the platform keeps nothing of. Answers whether everything has arrived. */
  async complete(): Promise<boolean> {
    await this.#sending;
    for (const attachment of this.all) if (attachment.stored === undefined) this.#send(attachment, true);
    this.#host.forceUpdate();
    await this.#sending;
    return this.all.every(({ stored }) => stored !== undefined);
  }

  /** Begins with what the platform has. */
  restore(files: readonly { uri: string; stored: Stored }[]): void {
    this.all = [...files];
    this.#host.forceUpdate();
  }

  #take(pictures: readonly PickedPicture[]): void {
    const added = pictures.slice(0, this.#room).map((picture): Attachment<Stored> => ({ uri: picture.uri, small: picture.small, picture }));
    this.all = [...this.all, ...added];
    added.forEach((attachment) => this.#send(attachment));
  }

  get #room(): number {
    return (this.#settings.maxCount ?? Infinity) - this.all.length;
  }

  readonly #ask = (): void => {
    const { askSource = askPictureSource } = this.#settings;
    this.#host.showActionSheet(askSource((from) => void this.#choose(from)));
  };

  async #choose(from: PictureSource): Promise<void> {
    this.#take(await this.#host.takePictures(from, this.#room));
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

  /** A success may say nothing of where the picture is. Whoever insists counts that as a failure. */
  #send(attachment: Attachment<Stored>, insists = false): void {
    const { upload } = this.#settings;
    const { picture } = attachment;
    if (!upload || !picture) return;
    attachment.upload = "running";
    this.#sending = this.#sending.then(async () => {
      const counts = () => !this.#isOver && this.all.includes(attachment);
      if (!counts()) return;
      const { success, data, msg } = await upload(picture);
      if (!counts()) return;
      const hasArrived = success && !(insists && data === undefined);
      attachment.upload = hasArrived ? undefined : "failed";
      attachment.stored = data;
      if (!hasArrived) this.#host.showToast(msg || "图片上传失败，请重试");
      this.#host.forceUpdate();
    });
  }
}
