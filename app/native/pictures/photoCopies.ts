import { createWorkerClient } from "../files/createWorkerClient";
import { croppedPart } from "./croppedPart";
import { LARGEST_PHOTO, loadPicture } from "./loadPicture";

export interface PhotoCopies {
  /** The whole photo as a JPEG, which every platform can read, in a size that a phone can send. */
  whole: Blob;
  /** A small copy for tiles, because drawing several whole photos freezes the page. Missing if the worker can't read the photo. */
  small?: Blob;
}

export type PhotoAnswer = PhotoCopies | { error: string };

const sendToWorker = createWorkerClient<Blob, PhotoAnswer>(
  () => new Worker(new URL("./photoWorker.ts", import.meta.url), { type: "module" }),
);

const convertInWorker = (photo: Blob) =>
  new Promise<PhotoCopies>((resolve, reject) => {
    const onAnswer = (answer: PhotoAnswer) => {
      conversation.end();
      if ("error" in answer) reject(new Error(answer.error));
      else resolve(answer);
    };
    const conversation = sendToWorker(photo, onAnswer, reject);
  });

/** Rejects if the file isn't a picture. The page converts what the worker can't read: SVGs, and in older browsers all pictures. */
export const photoCopies = (photo: Blob): Promise<PhotoCopies> =>
  convertInWorker(photo).catch(async () => ({ whole: await wholePicture(photo) }));

async function wholePicture(file: Blob): Promise<Blob> {
  const picture = await loadPicture(file);
  try {
    const { naturalWidth: width, naturalHeight: height } = picture;
    return await croppedPart(picture, { left: 0, top: 0, width, height }, { quality: 90, largest: LARGEST_PHOTO });
  } finally {
    URL.revokeObjectURL(picture.src);
  }
}
