export interface PhoneModel {
  /** An empty text if it is unknown. */
  brand: string;
  /** The major version, such as "10". */
  systemVersion: string;
}

/** Data that newer browsers return only on request. Their user agent no longer contains it. */
interface Hints {
  model?: string;
  platformVersion?: string;
}

interface UserAgentData {
  getHighEntropyValues(names: string[]): Promise<Hints>;
}

const brands: [name: string, sign: RegExp][] = [
  ["Xiaomi", /xiaomi|redmi|miui|poco|\bmi \w/i],
  ["HUAWEI", /huawei/i],
  ["HONOR", /honor/i],
  ["OPPO", /oppo/i],
  ["vivo", /vivo/i],
  ["samsung", /samsung|\bsm-/i],
  ["Apple", /iphone|ipad/i],
];

export async function phoneModel(): Promise<PhoneModel> {
  const { userAgentData } = navigator as { userAgentData?: UserAgentData };
  const hints = await userAgentData?.getHighEntropyValues(["model", "platformVersion"]).catch(() => ({}));
  return parseUserAgent(navigator.userAgent, hints);
}

/** Returns whether this is an iPhone or an iPad. All their browsers have the limits of Safari. */
export function isIOS(): boolean {
  const { userAgent, maxTouchPoints } = navigator;
  // An iPad sends the user agent of a Mac, but no Mac has a touch screen.
  return /iPhone|iPad/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);
}

/** Returns whether another app on an Android phone shows this page. Such apps ignore downloads and show no message. */
export const isInAndroidApp = (): boolean => navigator.userAgent.includes("; wv)");

export function parseUserAgent(userAgent: string, { model = "", platformVersion = "" }: Hints = {}): PhoneModel {
  const brand = brands.find(([, sign]) => sign.test(`${model} ${userAgent}`));
  const version = /^\d+/.exec(platformVersion) ?? /(?<=Android |OS )\d+/.exec(userAgent);
  return { brand: brand?.[0] ?? "", systemVersion: version?.[0] ?? "" };
}
