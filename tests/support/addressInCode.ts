import { qrCode } from "@sandbox/pictures/qrCode";
import type { App } from "./App";

/** Where a mini-program's code leads that shows under this name: to one of the pages that codes were asked for. */
export async function addressInCode(app: App, name: string): Promise<string | undefined> {
  const picture = await app.page.getByAltText(name).last().getAttribute("src");
  const settings = await app.page.locator("#build-config").textContent();
  const { baseH5 } = JSON.parse(settings!).domain;
  const codes = (await app.received("wechat.wxacode")).map(async (body) => {
    const { page, scene } = JSON.parse(decodeURIComponent(JSON.parse(body).data));
    const address = `${baseH5}/mini-program/${page}?scene=${scene}`;
    return { address, drawn: Buffer.from((await qrCode(address)).body).toString("base64") };
  });
  return (await Promise.all(codes)).find(({ drawn }) => picture?.endsWith(drawn))?.address;
}
