import { POSTER_ACTIONS } from "./SHARE_ACTIONS";
import type { ShareAction } from "./SHARE_ACTIONS";
import { ShareSelector } from "./ShareSelector";
import { shareSheetStyles } from "./shareSheetStyles";

const others: ShareAction[] = [
  { name: "早报" },
  { name: "附上我的名片和二维码", type: "checkbox" },
  { name: "发送给客户", type: "title" },
  { name: "微信好友", icon: shareSheetStyles.icFriend },
  { name: "取消", type: "cancel", style: { color: "var(--color-danger)" } },
];

export default {
  默认: <ShareSelector onAction={() => {}} />,
  可生成海报: <ShareSelector actions={POSTER_ACTIONS} onAction={() => {}} />,
  其他条目: <ShareSelector actions={others} checked onAction={() => {}} />,
};
