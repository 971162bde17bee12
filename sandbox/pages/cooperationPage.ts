import { enumType } from "@/common/enumType";
import { mobileNumberIn } from "@/components/baseControls/keyboards";
import { acceptInvitation } from "../changes/acceptInvitation";
import { escapeText } from "../pictures/svgPicture";
import type { Platform } from "../platform/Platform";
import { Refusal } from "../platform/Refusal";
import type { Adviser } from "../seed/advisers";
import { adviserOfLink, isApproved } from "../selectors/advisers";
import { adviserCard } from "./adviserCard";
import { formField, formStyle, hiddenFields } from "./formParts";
import { gonePage } from "./gonePage";
import { sitePage } from "./sitePage";

const { INVITE } = enumType.sendCodeType;

const guestFields = ["name", "mobile"] as const;
const proofFields = ["uuid", "captcha", "code"] as const;

/**
 * Returns the page where somebody accepts an adviser's invitation to cooperate. They confirm their mobile number with a code
 * by SMS. Each form opens the same address again, with the entered values.
 */
export function cooperationPage(query: URLSearchParams, platform: Platform): string {
  const inviter = adviserOfLink(platform.state, query);
  if (!inviter || inviter.independent || !isApproved(inviter)) return gonePage("合作邀请", "请向邀请您的顾问索取新的链接。");
  const title = `${inviter.name}诚邀您加入${platform.state.enterprises[0]!.fullName}`;
  return sitePage({
    title,
    body: `${adviserCard(inviter)}<section><h1>${escapeText(title)}</h1>${nextStep(query, inviter, platform)}</section>`,
    style: `${formStyle}\n[role="alert"] { color: #e3334c; }\nfieldset img { display: block; width: 100px; }\nform + p { margin-top: 14px; }`,
  });
}

function nextStep(query: URLSearchParams, inviter: Adviser, platform: Platform): string {
  const { verification } = platform;
  const invite = (problem?: string) => invitation(query, verification.newCaptcha(), problem);
  const filledIn = (field: string) => query.get(field)?.trim() ?? "";
  const [name, mobile] = [filledIn("name"), mobileNumberIn(filledIn("mobile"))];
  if (!query.has("captcha") && !query.has("code")) return invite();
  if (!name) return invite("请输入姓名");
  if (!/^1\d{10}$/.test(mobile)) return invite("请输入正确的手机号");

  if (!query.has("code")) {
    if (!verification.redeemCaptcha(filledIn("uuid"), filledIn("captcha"))) return invite("图文验证码错误或已过期");
    verification.sendSms(mobile, INVITE);
    return confirmation(query, mobile);
  }
  // The code stays valid, so that the page can be reloaded.
  if (!verification.checkSmsCode(mobile, INVITE, filledIn("code"))) return confirmation(query, mobile, "短信验证码错误或已过期");
  try {
    return welcome(inviter, acceptInvitation(platform, inviter, { name, mobile }));
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return invite(error.message);
  }
}

const alert = (problem?: string) => (problem ? `<p role="alert">${problem}</p>` : "");

const invitation = (query: URLSearchParams, { uuid, captcha }: { uuid: string; captcha: string }, problem?: string) => `
<p>成为合作咨询顾问，与我们一起服务更多家庭。</p>
${alert(problem)}
<form>${hiddenFields(query, [...guestFields, ...proofFields])}<input type="hidden" name="uuid" value="${uuid}">
<fieldset>${formField({ name: "name", label: "姓名", value: query.get("name") ?? "" })}
${formField({ name: "mobile", label: "手机号", value: query.get("mobile") ?? "", type: "tel" })}
${formField({ name: "captcha", label: `图文验证码<img src="data:image/png;base64,${captcha}" alt="">`, value: "", type: "tel" })}
<button>获取短信验证码</button></fieldset>
</form>`;

function confirmation(query: URLSearchParams, mobile: string, problem?: string): string {
  const others = [...query].filter(([name]) => !proofFields.some((field) => field === name));
  return `<p>短信验证码已发送至手机 ${mobile}。</p>
${alert(problem)}
<form>${hiddenFields(query, proofFields)}
<fieldset>${formField({ name: "code", label: "短信验证码", value: "", type: "tel" })}
<button>接受邀请</button></fieldset>
</form>
<p>没有收到？<a href="?${escapeText(String(new URLSearchParams(others)))}">重新获取</a></p>`;
}

function welcome(inviter: Adviser, partner: Adviser): string {
  const login = `用手机号 ${partner.mobile} 和短信验证码登录顾问工作台`;
  const toDo = partner.identified ? login : `${login}，并完成实名认证`;
  const nextSteps = partner.identified && isApproved(partner) ? `${login}即可使用。` : `请${toDo}，审核通过后即可使用。`;
  return `<p>您已成为${escapeText(inviter.name)}的合作咨询顾问。</p><p>${nextSteps}</p>`;
}
