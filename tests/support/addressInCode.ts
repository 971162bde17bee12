import { qrCodePicture } from "@/components/Share/qrCodePicture";
import { qrCode } from "@sandbox/pictures/qrCode";
import type { RequestRecord } from "@sandbox/platform/Platform";
import type { App } from "./App";

interface Code {
  /** The QR code, as a data URL. */
  picture: string;
  address: string;
}

/**
 * Returns the address in the QR code with this name. Finds it by drawing the codes of all mini-program pages and short links that the app
 * has requested from the platform, and comparing the pictures.
 */
export async function addressInCode(app: App, name: string): Promise<string | undefined> {
  const picture = await app.page.getByAltText(name).last().getAttribute("src");
  const codes = [...(await miniProgramCodes(app)), ...(await linkCodes(app))];
  return codes.find((code) => code.picture === picture)?.address;
}

async function miniProgramCodes(app: App): Promise<Code[]> {
  const settings = await app.page.locator("#build-config").textContent();
  const { baseH5 } = JSON.parse(settings!).domain;
  const codes = (await app.receivedBodies("wechat.wxacode")).map(async (body) => {
    const { page, scene } = JSON.parse(decodeURIComponent(JSON.parse(body).data));
    const address = `${baseH5}/mini-program/${page}?scene=${scene}`;
    return { address, picture: `data:image/png;base64,${Buffer.from((await qrCode(address)).body).toString("base64")}` };
  });
  return Promise.all(codes);
}

/** Returns the codes that contain short links. */
async function linkCodes(app: App): Promise<Code[]> {
  const requests = await app.control<RequestRecord[]>("requests");
  return requests
    .filter(({ name }) => name === "/api/v1/h5/wechat/short")
    .map(({ answer }) => JSON.parse(answer!).param as string)
    .map((address) => ({ address, picture: qrCodePicture(address) }));
}
