import { Component } from "react";
import type { ShareContent, SharePanel } from "@/screen/overlays";
import { share } from "./share";

/** Until the panel is built, whatever is to be shared goes to a WeChat friend. */
export class Share extends Component implements SharePanel {
  static share = share;

  show({ pressItem, ...content }: ShareContent): void {
    if (pressItem) pressItem();
    else share({ ...content, shareType: "微信好友" });
  }

  hide(): void {}

  isShow(): boolean {
    return false;
  }

  override render() {
    return null;
  }
}
