import type { PickedPicture } from "@/native/pictures/imagePicker";
import type { UnderwritingFile } from "@/net/records/UnderwritingFile";
import { photoSourceSheet } from "@/screen/ActionSheet/pictureSheets";
import type { Screen } from "@/screen/Screen";
import { Attachments } from "@/uiKit";
import { uploadPicture, type FileOwner } from "./uploadPicture";

/** The files of one category. Keeps track of those that the adviser has added or removed. */
export class FileSection {
  readonly title: string;
  readonly #savedFiles: readonly UnderwritingFile[];
  readonly pictures: Attachments<UnderwritingFile>;

  constructor(screen: Screen, { title, ...owner }: FileOwner & { title: string }, savedFiles: readonly UnderwritingFile[]) {
    this.title = title;
    this.#savedFiles = savedFiles;
    const upload = async (picture: PickedPicture) => {
      const reply = await uploadPicture(picture, owner);
      if (reply.success) screen.showToast("上传成功");
      return reply;
    };
    this.pictures = new Attachments<UnderwritingFile>(screen, { sourceSheet: photoSourceSheet, upload });
    this.pictures.restore(savedFiles.filter(({ flag }) => !flag).map((stored) => ({ uri: stored.fileAddress, stored })));
  }

  get #added() {
    return this.pictures.all.filter(({ picture }) => picture);
  }

  get isEmpty(): boolean {
    return this.#savedFiles.length + this.#added.length === 0;
  }

  /** The addresses of all files, including removed ones. */
  get addresses(): string[] {
    return [...this.#savedFiles.map(({ fileAddress }) => fileAddress), ...this.#added.map(({ uri }) => uri)];
  }

  /** The files to save. The insurance service also expects the removed ones, with `flag: true`. */
  get files(): UnderwritingFile[] {
    const kept = new Set(this.pictures.all.map(({ stored }) => stored));
    const added = this.#added.flatMap(({ stored }) => stored ?? []);
    return [...this.#savedFiles.map((file) => (kept.has(file) ? file : { ...file, flag: true })), ...added];
  }
}
