import { image, theme } from "@/common";
import type { NavigatorStyle } from "@/navigation/Navigator";
import { Header } from "@/uiKit";
import type { FormTemplate } from "./formTemplate";

/** Of the screens that this header belongs to. */
export const whiteStatusBar: NavigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" };

const titleStyle = { color: theme.color.main };

interface FormHeaderProps {
  template: FormTemplate;
  title?: string;
  onBack: () => void;
}

/** Leads back from a form that is filled in before the sign-in. */
export function FormHeader({ template, title, onBack }: FormHeaderProps) {
  const leftIcon = template === "template1" ? image.login.back_blue : image.icon.backBlack;
  return <Header title={title} titleStyle={titleStyle} leftIcon={leftIcon} onPressLeft={onBack} />;
}
