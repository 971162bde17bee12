import { env } from "@/common/env";
import { revokePictures, imagePicker, type PickedPicture, type PictureSource } from "@/native/pictures/imagePicker";
import { ZVUtils } from "@/native/ZVUtils";
import { api } from "@/net/api";

/** The call that uploads the picture, and the name of its form field. Without `api` the picture isn't uploaded. */
export interface UploadBus<Reply> {
  api?: (record: { files: Record<string, PickedPicture> }) => Promise<Reply>;
  name: string;
}

export interface TakeImageOptions {
  /** The folder in the object storage, for example "avatar". */
  folder?: string;
  /** The album by default. */
  from?: PictureSource;
}

export interface TakeImageResult extends PickedPicture {
  success: boolean;
}

interface Host {
  withLoadingView<Result>(work: () => Promise<Result>): Promise<Result>;
  showToast(text: string): void;
  onUnmount(stop: () => void): () => void;
  _showImagePicker(from?: PictureSource): Promise<PickedPicture[]>;
}

/** The quality of the picture, from 0 to 100. It is low, because portraits are shown small. */
const QUALITY = 10;

/** Lets the adviser choose pictures and uploads them. If the adviser cancels, the promises of `take` and `pick` never settle. */
export class PictureTaking {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  async take<Reply>({ folder, from, bus }: TakeImageOptions & { bus?: UploadBus<Reply> }): Promise<Reply | TakeImageResult> {
    const [uuid, [picture]] = await Promise.all([ZVUtils.getUUID(), this.#host._showImagePicker(from)]);
    if (bus) return this.uploadTo(bus, picture!);
    return this.#store(picture!, folder ? `${folder}/${uuid}` : uuid);
  }

  /** Shows a message if not all of the chosen pictures could be used. Returns none if the screen has closed meanwhile. */
  async takeSeveral(from: PictureSource, maxCount?: number): Promise<PickedPicture[]> {
    const files = await imagePicker.chooseSeveral(from);
    if (files.length === 0) return [];
    const { pictures, notice } = await this.#host.withLoadingView(() => imagePicker.readPictures(files, maxCount));
    let isClosed = false;
    this.#host.onUnmount(() => {
      isClosed = true;
      revokePictures(pictures);
    });
    if (isClosed) return [];
    if (notice) this.#host.showToast(notice);
    return pictures;
  }

  /** Resolves with the chosen picture. If there is none, the promise never settles. */
  pick(from: PictureSource = "album"): Promise<PickedPicture[]> {
    return new Promise((resolve) => {
      imagePicker.pick({ from, quality: QUALITY }).then(
        (pictures) => pictures.length > 0 && resolve(pictures),
        (error: unknown) => this.#host.showToast(error instanceof Error ? error.message : ""),
      );
    });
  }

  async uploadTo<Reply>({ api: send, name: field }: UploadBus<Reply>, picture: PickedPicture): Promise<Reply | TakeImageResult> {
    return send ? this.#host.withLoadingView(() => send({ files: { [field]: picture } })) : { ...picture, success: true };
  }

  async #store({ uri, name }: PickedPicture, ossFile: string): Promise<TakeImageResult> {
    const { bucketname, cdn } = env.aliyun;
    const upload = { bucketName: bucketname, sourceFile: uri, ossFile, type: "image" } as const;
    const success = await this.#host.withLoadingView(() => api.upload(upload));
    return { uri: `${cdn}/${ossFile}`, name, success };
  }
}
