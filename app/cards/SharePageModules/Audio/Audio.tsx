import type { AudioBlock } from "../PageBlock";

export function Audio(_props: Pick<AudioBlock, "data">) {
  return null;
}
