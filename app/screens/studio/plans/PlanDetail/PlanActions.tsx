import { image } from "@/common";
import { Footer } from "@/uiKit";

interface PlanActionsProps {
  onSend: () => void;
  onShare?: () => void;
  onDelete?: () => void;
}

export function PlanActions({ onSend, onShare, onDelete }: PlanActionsProps) {
  const share = onShare && { title: "分享", icon: image.icon.shareBlue, onPress: onShare };
  const remove = onDelete && { title: "删除", icon: image.strategy.delete, onPress: onDelete };
  return (
    <Footer
      rightItemInfo={{ title: "发送我的客户", icon: image.strategy.investor, onPress: onSend }}
      leftItemInfo={[share, remove].filter((action) => action !== undefined)}
    />
  );
}
