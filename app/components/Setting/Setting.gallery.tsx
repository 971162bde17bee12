import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { HSpaceing } from "../Divider/spacers";
import { Setting } from "./Setting";

const open = () => {};

export default {
  设置页: (
    <>
      <Setting type="button" item={{ name: "周雅琴", icon: { uri: image.profile.defaultAvatar, width: 40, height: 40 } }} onPress={open} />
      {HSpaceing}
      <Setting type="button" item={{ name: "手机号", value: "138 1234 5678", icon: image.profile.phone }} onPress={open} />
      <Setting
        type="button"
        item={{ name: "邮箱", value: "zhouyaqin.wealth-management@tavix.example.com", icon: image.profile.mail }}
        onPress={open}
      />
      <Setting type="switch" item={{ name: "手势密码", value: true, icon: image.profile.hand }} />
      <Setting type="button" item={{ name: "版本号", value: "3.2.0" }} indicator={{ visible: false }} />
    </>
  ),
  "预约表单，空着": (
    <>
      <Setting type="selector" item={{ name: "客户", placeholder: "请选择客户" }} require valid={{ nullable: false }} onPress={open} />
      <Setting type="input" item={{ name: "预约金额", placeholder: "请输入金额", unit: "万元", keyboardType: "two-decimals" }} require />
      <Setting type="input" item={{ name: "联系电话", placeholder: "选填" }} valid={{ type: "mobile" }} />
      <Setting type="date" item={{ name: "预计打款日期", placeholder: "请选择日期" }} />
      <Setting type="areaInput" item={{ name: "备注", placeholder: "客户的特别要求", maxLength: 200 }} />
    </>
  ),
  "预约表单，填好了": (
    <>
      <Setting type="selector" item={{ name: "客户", value: "陈静（已实名）" }} require onPress={open} />
      <Setting type="input" item={{ name: "预约金额", value: 300, unit: "万元", keyboardType: "two-decimals" }} require />
      <Setting type="input" item={{ name: "联系电话", value: "13812345678" }} readonly />
      <Setting type="date" item={{ name: "预计打款日期", value: "2025-03-18" }} />
      <Setting
        type="areaInput"
        item={{ name: "备注", value: "客户希望分两笔打款，第一笔在月底前到账，第二笔等上一期产品到期以后再安排。", maxLength: 200 }}
      />
    </>
  ),
  "登录，文字靠左": (
    <>
      <Setting
        type="input"
        item={{ placeholder: "手机号", icon: image.login.mobilephone, keyboardType: "phone-pad" }}
        valueStyle={{ textAlign: "left" }}
      />
      <Setting
        type="input"
        item={{ placeholder: "密码", icon: image.login.password }}
        valid={{ type: "password" }}
        valueStyle={{ textAlign: "left" }}
      >
        <BaseTouchable style={{ color: "var(--color-primary)" }}>忘记密码</BaseTouchable>
      </Setting>
    </>
  ),
  勾选: (
    <>
      <Setting type="checkbox" item={{ name: "稳盈三号", value: 50, unit: "万元" }} left checked />
      <Setting type="checkbox" item={{ name: "汇鑫成长一期", value: 120, unit: "万元" }} left />
      <Setting
        type="checkbox"
        item={{ name: "上海第一财富中心" }}
        nameStyle={{ color: "var(--color-main)" }}
        right
        checked
        typeProps={{ source: image.icon.check_blue, enable: false }}
      />
    </>
  ),
  "只读，长的名称和内容": (
    <>
      <Setting type="title" item={{ name: "家庭资产配置建议书", value: "查看历史版本" }} onRightPress={open} />
      <Setting item={{ name: "客户", value: "陈静" }} />
      <Setting item={{ name: "上一年度家庭税后可支配收入", value: "120万元" }} />
      <Setting item={{ name: "通讯地址", value: "上海市浦东新区世纪大道1568号中建大厦2201室" }} />
      <Setting item={{ name: "紧急联系人", value: "" }} />
      <Setting type="tag" item={{ name: "客户标签", value: "高净值,稳健型,关注家族信托,企业主,偏好固定收益" }} />
      <Setting
        type="button"
        item={{ name: "上一年度家庭税后可支配收入及主要来源说明", value: "工资、经营所得与租金收入" }}
        onPress={open}
      />
    </>
  ),
};
