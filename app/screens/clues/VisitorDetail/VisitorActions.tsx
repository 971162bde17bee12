import { image } from "@/common";
import { Footer } from "@/uiKit";

interface Props {
  onAddTalk: () => void;
  /** Missing where the enterprise has no chats. */
  onChat?: () => void;
}

export function VisitorActions({ onAddTalk, onChat }: Props) {
  if (!onChat) return <Footer rightItemInfo={{ title: "添加沟通", onPress: onAddTalk }} />;
  return (
    <Footer
      isMainLast
      rightItemInfo={{ title: "发起聊天", onPress: onChat }}
      leftItemInfo={[{ icon: image.icon.contact, title: "添加沟通", onPress: onAddTalk }]}
    />
  );
}
