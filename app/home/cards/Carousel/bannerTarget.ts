import { enumType, screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { SignedIn } from "@/common/User";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { BannerRecord } from "@/net/calls/configuration";
import { chosenObjects, typedLinks, type BannerObject, type BannerTarget } from "./bannerRoutes";

const { SELECT, INPUT } = enumType.InputType;

/** Returns undefined if the banner has no target. */
export function bannerTarget(banner: BannerRecord, context: SignedIn): BannerTarget | undefined {
  const { inputType, category, objId, objName, objParams, otherParams, url } = banner;
  if (inputType === SELECT) {
    const object = { id: objId, name: objName, objParams, otherParams } as BannerObject;
    return chosenObjects[category ?? ""]?.(object, context);
  }
  if (inputType !== INPUT || !url) return undefined;

  const uri = asWebAddress(url);
  if (uri) return { screen: screenToOpen(screenName.H5SCREEN, { title: "详情", source: { uri } }) };
  const [, path] = /^\/([^?]*)/.exec(url) ?? [];
  return typedLinks[path ?? ""]?.({ ...objectIn(url), otherParams }, context);
}

const details = ["type", "videoUrl", "title", "pictureUrl", "property", "productId", "newTemplate"];

function objectIn(link: string): BannerObject {
  const found = details.map((name) => [name, valueIn(link, name)] as const).filter(([, value]) => value !== undefined);
  return { ...Object.fromEntries(found), id: valueIn(link, "value") ?? "" };
}

/** Returns a value from the link without decoding it. Ignores the case of `name`, and also accepts longer names that end with it. */
const valueIn = (link: string, name: string) => new RegExp(`${name}=([^&]*)`, "i").exec(link)?.[1];
