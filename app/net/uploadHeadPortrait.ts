import type { PickedPicture } from "@/native/pictures/imagePicker";
import { account } from "./calls/account";
import { sendCall } from "./sendCall";

/** Uploads a portrait. `files` contains the picture under the name of the form field. The reply's `data` is the new address. */
export function uploadHeadPortrait({ files }: { files: Record<string, PickedPicture> }) {
  const parts = Object.entries(files).map(([name, { uri, name: filename }]) => ({ name, filename, data: uri }));
  return sendCall(account.uploadHeadPortrait, parts);
}
