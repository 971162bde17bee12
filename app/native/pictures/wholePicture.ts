import { croppedPart } from "./croppedPart";
import { LARGEST_PHOTO, loadPicture } from "./loadPicture";

/** All of a photo as a JPEG that any platform can read, in a size that a phone can send. Rejects for a file that is no picture. */
export async function wholePicture(file: Blob): Promise<Blob> {
  const picture = await loadPicture(file);
  try {
    const { naturalWidth: width, naturalHeight: height } = picture;
    return await croppedPart(picture, { left: 0, top: 0, width, height }, { quality: 90, largest: LARGEST_PHOTO });
  } finally {
    URL.revokeObjectURL(picture.src);
  }
}
