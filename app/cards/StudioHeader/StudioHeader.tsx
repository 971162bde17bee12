import { Header, type HeaderProps } from "@/screen/Header/Header";

/** The kit's header as the studio wants it: with a lighter title, which takes the place of a left item that is hidden. */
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
