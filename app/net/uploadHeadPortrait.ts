import { account } from "./calls/account";
import { sendCall } from "./sendCall";

/** A picture as the picker hands it over. */
export interface Picture {
  uri: string;
  name: string;
}

/** Takes the picture under its form field's name. The answer's `data` is its new address. */
export function uploadHeadPortrait({ files }: { files: Record<string, Picture> }) {
  const parts = Object.entries(files).map(([name, { uri, name: filename }]) => ({ name, filename, data: uri }));
  return sendCall(account.uploadHeadPortrait, parts);
}
