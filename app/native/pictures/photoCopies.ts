import { createWorkerClient } from "../files/createWorkerClient";
import { wholePicture } from "./wholePicture";

export interface PhotoCopies {
  /** All of the photo as a JPEG that any platform can read, in a size that a phone can send. */
  whole: Blob;
  /** For a tile: a page that draws several whole photos stands still meanwhile. Missing where only the page itself can read the picture. */
  small?: Blob;
}

export type PhotoAnswer = PhotoCopies | { error: string };

const line = createWorkerClient<Blob, PhotoAnswer>(() => new Worker(new URL("./photoWorker.ts", import.meta.url), { type: "module" }));

const madeInWorker = (photo: Blob) =>
  new Promise<PhotoCopies>((resolve, reject) => {
    const onAnswer = (answer: PhotoAnswer) => {
      conversation.end();
      if ("error" in answer) reject(new Error(answer.error));
      else resolve(answer);
    };
    const conversation = line(photo, onAnswer, reject);
  });

/** Rejects for a file that is no picture. Drawings, and whatever older browsers choose, take the page's own time. */
export const photoCopies = (photo: Blob): Promise<PhotoCopies> =>
  madeInWorker(photo).catch(async () => ({ whole: await wholePicture(photo) }));
