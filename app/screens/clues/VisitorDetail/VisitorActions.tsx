import { image } from "@/common";
import { Footer } from "@/uiKit";

interface Props {
  /** Whether the enterprise has enabled chats. */
  hasChats: boolean;
  /** `onAddTalk` and `onChat` are missing for visitors without an id. */
  onAddTalk?: () => void;
  onChat?: () => void;
}

export function VisitorActions({ hasChats, onAddTalk, onChat }: Props) {
  if (!hasChats) return <Footer rightItemInfo={{ title: "添加沟通", onPress: onAddTalk }} />;
  return (
    <Footer
      isMainLast
      rightItemInfo={{ title: "发起聊天", onPress: onChat }}
      leftItemInfo={[{ icon: image.investor.addCommucation, title: "添加沟通", onPress: onAddTalk }]}
    />
  );
}
