import type { PickedPicture } from "@/native/pictures/imagePicker";
import type { UnderwritingFile } from "@/net/records/UnderwritingFile";
import { askPhotoSource } from "@/screen/ActionSheet/pictureSheets";
import type { Screen } from "@/screen/Screen";
import { Attachments } from "@/uiKit";
import { uploadPicture, type FileOwner } from "./uploadPicture";

/** The files of one category: what was there, what the adviser has taken out, and what she has added. */
export class FileSection {
  readonly title: string;
  readonly #held: readonly UnderwritingFile[];
  readonly pictures: Attachments<UnderwritingFile>;

  constructor(screen: Screen, { title, ...owner }: FileOwner & { title: string }, held: readonly UnderwritingFile[]) {
    this.title = title;
    this.#held = held;
    const upload = async (picture: PickedPicture) => {
      const reply = await uploadPicture(picture, owner);
      if (reply.success) screen.showToast("上传成功");
      return reply;
    };
    this.pictures = new Attachments<UnderwritingFile>(screen, { askSource: askPhotoSource, upload });
    this.pictures.restore(held.filter(({ flag }) => !flag).map((stored) => ({ uri: stored.fileAddress, stored })));
  }

  get #added() {
    return this.pictures.all.filter(({ picture }) => picture);
  }

  get isEmpty(): boolean {
    return this.#held.length + this.#added.length === 0;
  }

  /** Also of the files that were taken out. */
  get addresses(): string[] {
    return [...this.#held.map(({ fileAddress }) => fileAddress), ...this.#added.map(({ uri }) => uri)];
  }

  /** What is saved. The insurance service wants to hear of the files that were taken out, too. */
  get files(): UnderwritingFile[] {
    const kept = new Set(this.pictures.all.map(({ stored }) => stored));
    const added = this.#added.flatMap(({ stored }) => stored ?? []);
    return [...this.#held.map((file) => (kept.has(file) ? file : { ...file, flag: true })), ...added];
  }
}
