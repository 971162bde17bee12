import { Header, type HeaderProps } from "@/screen/Header/Header";

/** The header of the studio. Its title isn't bold, and moves to the left edge if the left item is hidden. */
export function StudioHeader({ visibleLeftItem = true, titleStyle, leftItemStyle, rightTitleStyle, ...props }: HeaderProps) {
  return (
    <Header
      {...props}
      titleStyle={{ fontWeight: "normal", ...titleStyle }}
      leftItemStyle={visibleLeftItem ? leftItemStyle : { display: "none" }}
      rightTitleStyle={{ justifyContent: "center", transform: "none", ...rightTitleStyle }}
    />
  );
}
