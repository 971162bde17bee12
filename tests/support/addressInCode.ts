import { qrCodePicture } from "@/components/Share/qrCodePicture";
import { qrCode } from "@sandbox/pictures/qrCode";
import type { RequestRecord } from "@sandbox/platform/Platform";
import type { App } from "./App";

interface Code {
  /** Its picture, as a data address. */
  drawn: string;
  address: string;
}

/** Where the code leads that shows under this name: to one of the addresses that codes were asked for. */
export async function addressInCode(app: App, name: string): Promise<string | undefined> {
  const picture = await app.page.getByAltText(name).last().getAttribute("src");
  const codes = [...(await miniProgramCodes(app)), ...(await linkCodes(app))];
  return codes.find(({ drawn }) => drawn === picture)?.address;
}

async function miniProgramCodes(app: App): Promise<Code[]> {
  const settings = await app.page.locator("#build-config").textContent();
  const { baseH5 } = JSON.parse(settings!).domain;
  const codes = (await app.receivedBodies("wechat.wxacode")).map(async (body) => {
    const { page, scene } = JSON.parse(decodeURIComponent(JSON.parse(body).data));
    const address = `${baseH5}/mini-program/${page}?scene=${scene}`;
    return { address, drawn: `data:image/png;base64,${Buffer.from((await qrCode(address)).body).toString("base64")}` };
  });
  return Promise.all(codes);
}

/** Those of short links. */
async function linkCodes(app: App): Promise<Code[]> {
  const requests = await app.control<RequestRecord[]>("requests");
  return requests
    .filter(({ name }) => name === "/api/v1/h5/wechat/short")
    .map(({ answer }) => JSON.parse(answer!).param as string)
    .map((address) => ({ address, drawn: qrCodePicture(address) }));
}
