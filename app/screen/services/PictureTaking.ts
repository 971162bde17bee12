import { env } from "@/common/env";
import { revokePictures, imagePicker, type PickedPicture, type PictureSource } from "@/native/pictures/imagePicker";
import { ZVUtils } from "@/native/ZVUtils";
import { api } from "@/net/api";

/** The platform's call that takes the picture, and the form field that it reads. */
export interface UploadBus<Answer> {
  api?: (record: { files: Record<string, PickedPicture> }) => Promise<Answer>;
  name: string;
}

export interface TakeImageOptions {
  /** The folder in the object storage, "avatar". */
  folder?: string;
  /** The album when it is missing. */
  from?: PictureSource;
}

export interface TakeImageResult extends PickedPicture {
  success: boolean;
}

interface Host {
  showLoading(): void;
  hideLoading(): void;
  showToast(text: string): void;
  onUnmount(stop: () => void): () => void;
  _showImagePicker(from?: PictureSource): Promise<PickedPicture[]>;
}

/** The picker's scale ends at 100. Portraits are shown small. */
const QUALITY = 10;

/** Takes a picture and uploads it. When the adviser gives up, the promise stays open: nothing may wait for it. */
export class PictureTaking {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  async take<Answer>({ folder, from, bus }: TakeImageOptions & { bus?: UploadBus<Answer> }): Promise<Answer | TakeImageResult> {
    const [uuid, [picture]] = await Promise.all([ZVUtils.getUUID(), this.#host._showImagePicker(from)]);
    if (bus) return this.uploadTo(bus, picture!);
    return this.#store(picture!, folder ? `${folder}/${uuid}` : uuid);
  }

  /** Says so when not all of the chosen pictures could be taken. Brings none to a screen that has been left meanwhile. */
  async takeSeveral(from: PictureSource, most?: number): Promise<PickedPicture[]> {
    const files = await imagePicker.chooseSeveral(from);
    if (files.length === 0) return [];
    const { pictures, notice } = await this.#whileLoading(imagePicker.readPictures(files, most));
    let isLeft = false;
    this.#host.onUnmount(() => {
      isLeft = true;
      revokePictures(pictures);
    });
    if (isLeft) return [];
    if (notice) this.#host.showToast(notice);
    return pictures;
  }

  /** Settles only with a picture. */
  pick(from: PictureSource = "album"): Promise<PickedPicture[]> {
    return new Promise((resolve) => {
      imagePicker.pick({ from, quality: QUALITY }).then(
        (pictures) => pictures.length > 0 && resolve(pictures),
        (error: unknown) => this.#host.showToast(error instanceof Error ? error.message : ""),
      );
    });
  }

  async uploadTo<Answer>({ api: send, name: field }: UploadBus<Answer>, picture: PickedPicture): Promise<Answer | TakeImageResult> {
    return send ? this.#whileLoading(send({ files: { [field]: picture } })) : { ...picture, success: true };
  }

  async #store({ uri, name }: PickedPicture, ossFile: string): Promise<TakeImageResult> {
    const { bucketname, cdn } = env.aliyun;
    const success = await this.#whileLoading(api.upload({ bucketName: bucketname, sourceFile: uri, ossFile, type: "image" }));
    return { uri: `${cdn}/${ossFile}`, name, success };
  }

  async #whileLoading<Answer>(upload: Promise<Answer>): Promise<Answer> {
    this.#host.showLoading();
    try {
      return await upload;
    } finally {
      this.#host.hideLoading();
    }
  }
}
