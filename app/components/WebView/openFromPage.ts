import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { webAddress } from "@/common/webAddress";
import { navigation } from "@/navigation/navigation";
import { screenToOpen } from "@/navigation/screenToOpen";

const { MODEL } = enumType.showType;

/** Opens a link of a page within the app; only addresses of the web. */
export function openLink(url: unknown): void {
  const uri = webAddress(url);
  if (!uri) return;
  const name = screenName.H5SCREEN;
  navigation.showModal(screenToOpen(name, { showType: MODEL, screenName: name, title: "", source: { uri } }));
}

/** Opens the pictures of a page, beginning with the one that was touched. */
export function openPictures({ uris, index }: { uris?: unknown; index?: unknown }): void {
  const given: unknown[] = Array.isArray(uris) ? uris : [];
  const touched = webAddress(given[Number(index) || 0]);
  const images = given.map(webAddress).filter((uri) => uri !== undefined);
  if (!touched) return;
  const name = screenName.GALLERY;
  navigation.showModal(screenToOpen(name, { showType: MODEL, screenName: name, images, index: images.indexOf(touched) }));
}
