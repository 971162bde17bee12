import { agreementOf } from "../seed/agreement";
import type { Enterprise } from "../seed/enterprise";
import { sitePage } from "./sitePage";

/**
 * Returns the policy and the agreement that advisers accept before they use the app. The policy comes first, because most
 * links to this page name only the policy.
 */
export const privacyPage = (enterprise: Enterprise) =>
  sitePage({
    title: "用户协议与隐私权政策",
    body: `<section>
<h1>隐私权政策</h1>
<p><small>${enterprise.fullName}　另见<a href="#agreement">用户协议</a></small></p>
<p>我们重视您和您客户的个人信息。本政策说明我们收集哪些信息、用在哪里、如何保护，以及您可以怎样管理它们。</p>
<h2>一、我们收集的信息</h2>
<ul>
<li>注册与登录：手机号、密码，以及用于辨认设备的标识。</li>
<li>实名认证：姓名与身份证号，仅用于核实您的从业身份。</li>
<li>展业记录：您录入的客户资料、沟通记录与预约信息。</li>
</ul>
<h2>二、我们如何使用信息</h2>
<p>这些信息用于为您提供客户管理、产品预约、业绩统计和消息提醒等服务。未经您同意，我们不会将其用于其他用途。</p>
<h2>三、手机权限</h2>
<p>拍摄或选择头像时使用相机与相册，提醒日程与预约时使用通知。您可以随时在手机设置中关闭，其他功能不受影响。</p>
<h2>四、信息的保存与保护</h2>
<p>信息保存在中华人民共和国境内，传输时加密，仅授权人员可以访问。账号注销后，我们会删除或匿名处理您的个人信息，法律法规另有规定的除外。</p>
<h2>五、您的权利</h2>
<p>您可以在“个人信息”中查看和修改头像、手机号与邮箱，也可以联系所在企业的管理员查询、更正或删除信息。</p>
</section>
<section id="agreement"><h1>用户协议</h1>${agreementOf(enterprise)}</section>`,
  });
