import { beforeEach, describe, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { userStorage } from "@/storage/userStorage";
import { adviser, signIn } from "@tests/support/screens";
import { getH5Strategy, getMarketingH5Url, getPlexaScence, h5, liveShowLink, marketingHomeLink } from "./links";
import type { LiveShow } from "./records/LiveShow";

const { SharePage } = enumType;
const user = { ...adviser, name1: "a+b=", mobile: "138", enterpirseName: "财富 & 管理", outId: "f1", entId: 7 };

beforeEach(async () => {
  env.kro = { ...env.kro, baseH5: "https://h5", h5: "https://h5/app/" };
  await signIn(user);
});

describe("a page of the investor site", () => {
  it("is returned at once if the app key is given", () => {
    const read = vi.spyOn(userStorage, "getUserAppKey");
    expect(h5("/a.html", { appkey: "k+", ids: [1, 2], none: undefined })).toBe(
      "https://h5/app//a.html?appkey=k%2B&ids%5B0%5D=1&ids%5B1%5D=2",
    );
    expect(read).not.toHaveBeenCalled();
  });

  it("otherwise gets the stored app key, and none while nobody is signed in", async () => {
    expect(await h5("https://other/a", { id: 1 })).toBe("https://other/a?id=1&appkey=a%2Bb%3D");
    await userStorage.deleteUser();
    expect(await h5("/a", {})).toBe("https://h5/app//a?appkey=");
  });
});

describe("a share address", () => {
  const queryOf = (link: string) => new URL(link).searchParams;

  it("is the plain link for some pages, and opens through WeChat's sign-in for others", async () => {
    const plain = await getMarketingH5Url(SharePage.MORNING_PAGER, { parentId: "p1", id: 5 });
    expect(plain).toBe("https://h5/share/morningPaper?parentId=p1&id=5&sharePId=p1&appkey=a%252Bb%253D");

    const redirected = await getMarketingH5Url(SharePage.PRODUCT, { parentId: "p1", id: 5 });
    expect(redirected).toMatch(/^https:\/\/h5\/marketing-api\/api\/v1\/h5\/redirect\/wechat\?serviceChannel=KRO&url=/);
    expect(queryOf(redirected).get("url")).toBe(plain.replace("morningPaper", "product"));
  });

  it.each([
    ["12345678", "12345678"],
    ["稳健增长一号理财产品说明", "稳健增长一号理财..."],
    ["1234567👨‍👩‍👧 家庭", "1234567👨‍👩‍👧..."],
    ["1234567😀", "1234567😀"],
  ])("cuts the title %s between whole characters", async (title, shown) => {
    const link = await getMarketingH5Url(SharePage.ASSISTANT, { title });
    expect(decodeURI(queryOf(link).get("title")!)).toBe(shown);
  });
});

it.each<[title: string | null, isFromCenter: boolean | undefined, shown: string]>([
  ["养老金 Q&A #1", false, "养老金 Q&A ..."],
  ["家族信托答疑专场", true, "家族信托答疑专场"],
  ["答疑 #2&3", undefined, "答疑 #2&3"],
  [null, undefined, ""],
])("a live show's address contains the title %s, and whether the show comes from the marketing centre", (title, isFromCenter, shown) => {
  const link = liveShowLink({ id: 5, title } as LiveShow, { user, share: { id: "s1" }, isFromCenter });
  const page = new URL(new URL(link).searchParams.get("url")!);
  expect(page.href.startsWith("https://h5/share/liveTelecast?")).toBe(true);
  expect(Object.fromEntries(page.searchParams)).toEqual({
    value: "5",
    entId: "7",
    faId: "f1",
    title: shown,
    parentId: "s1",
    shareRegisterSource: "12",
    shareRegisterSourceId: "5",
    shareRegisterSourceFaId: "f1",
    appkey: "a+b=",
    ...(isFromCenter && { fromMark: "true" }),
  });
});

it("an asset plan's address names the given adviser, or else the stored one", async () => {
  expect(await getH5Strategy({ outId: "a/b" })).toBe(
    "https://h5/app//shareAssetDetail.html?value=a%2Fb&mobile=138&companyName=%E8%B4%A2%E5%AF%8C%20%26%20%E7%AE%A1%E7%90%86" +
      "&faid=f1&shareRegisterSource=8&appkey=a%2Bb%3D&entId=7",
  );
  expect(await getH5Strategy({ outId: "x", user: { ...user, mobile: "139" } })).toContain("value=x&mobile=139");
});

it("the marketing home page's address names the adviser as its subject and as the one who shares it", () => {
  env.kro = { ...env.kro, leadsH5: "https://h5/market/#" };
  expect(marketingHomeLink(user)).toBe(
    "https://h5/market/#/kro/appoint?entityId=f1&shareRegisterSource=7&faid=f1&shareRegisterSourceId=wxMarketing&appkey=a%2Bb%3D",
  );
});

it("a mini-program scene names the enterprise in the Plexa edition only", async () => {
  expect(await getPlexaScence("s")).toBe("s");
  env.isPlexa = true;
  expect(await getPlexaScence("s")).toBe("7_s");
  env.isPlexa = false;
});
