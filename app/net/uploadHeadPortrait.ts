import type { PickedPicture } from "@/native/pictures/imagePicker";
import { account } from "./calls/account";
import { sendCall } from "./sendCall";

/** Takes the picture under its form field's name. The answer's `data` is its new address. */
export function uploadHeadPortrait({ files }: { files: Record<string, PickedPicture> }) {
  const parts = Object.entries(files).map(([name, { uri, name: filename }]) => ({ name, filename, data: uri }));
  return sendCall(account.uploadHeadPortrait, parts);
}
