import { image } from "@/common";
import { Footer } from "@/uiKit";

interface Props {
  /** The enterprise has switched them on. */
  hasChats: boolean;
  /** Both are missing for somebody of whom no more than a name is known. */
  onAddTalk?: () => void;
  onChat?: () => void;
}

export function VisitorActions({ hasChats, onAddTalk, onChat }: Props) {
  if (!hasChats) return <Footer rightItemInfo={{ title: "添加沟通", onPress: onAddTalk }} />;
  return (
    <Footer
      isMainLast
      rightItemInfo={{ title: "发起聊天", onPress: onChat }}
      leftItemInfo={[{ icon: image.icon.contact, title: "添加沟通", onPress: onAddTalk }]}
    />
  );
}
