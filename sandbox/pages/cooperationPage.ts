import { mobileNumberIn } from "@/components/baseControls/keyboards";
import { adviserOfLink } from "../figures/advisers";
import { escapeText } from "../pictures/svgPicture";
import type { Platform } from "../platform/Platform";
import type { Adviser } from "../seed/advisers";
import { acceptInvitation } from "./acceptInvitation";
import { adviserCard } from "./adviserCard";
import { formField, formStyle, hiddenFields } from "./formParts";
import { gonePage } from "./gonePage";
import { sitePage } from "./sitePage";

const filledIn = ["name", "mobile"] as const;

/** An adviser invites others from outside. The form leads to the same address, with what was filled in. */
export function cooperationPage(query: URLSearchParams, platform: Platform): string {
  const inviter = adviserOfLink(platform.state, query);
  if (!inviter || inviter.independent) return gonePage("合作邀请", "请向邀请您的顾问索取新的链接。");
  const [name = "", written = ""] = filledIn.map((field) => query.get(field)?.trim());
  const mobile = mobileNumberIn(written);
  if (!name && !written) return page(inviter, platform, invitation(query));
  const problem = problemOf(name, mobile) ?? acceptInvitation(platform, inviter, { name, mobile });
  return page(inviter, platform, problem ? invitation(query, problem) : welcome(inviter, mobile));
}

function problemOf(name: string, mobile: string): string | undefined {
  if (!name) return "请输入姓名";
  return /^1\d{10}$/.test(mobile) ? undefined : "请输入正确的手机号";
}

function page(inviter: Adviser, { state }: Platform, body: string): string {
  const title = `${inviter.name}诚邀您加入${state.enterprises[0]!.fullName}`;
  return sitePage({
    title,
    body: `${adviserCard(inviter)}<section><h1>${escapeText(title)}</h1>${body}</section>`,
    style: `${formStyle}\n[role="alert"] { color: #e3334c; }`,
  });
}

const invitation = (query: URLSearchParams, problem?: string) => `<p>成为合作咨询顾问，与我们一起服务更多家庭。</p>
${problem ? `<p role="alert">${problem}</p>` : ""}
<form>${hiddenFields(query, filledIn)}
<fieldset>${formField({ name: "name", label: "姓名", value: query.get("name") ?? "" })}
${formField({ name: "mobile", label: "手机号", value: query.get("mobile") ?? "", type: "tel" })}
<button>接受邀请</button></fieldset>
</form>`;

const welcome = ({ name }: Adviser, mobile: string) =>
  `<p>您已成为${escapeText(name)}的合作咨询顾问。</p><p>用手机号 ${escapeText(mobile)} 和短信验证码即可登录顾问工作台。</p>`;
