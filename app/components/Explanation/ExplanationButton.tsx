import { useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Explanation, type ExplanationProps } from "./Explanation";

interface Props extends Omit<ExplanationProps, "isOpen" | "onClose"> {
  icon: string;
  /** Width and height of the icon. */
  size?: number;
  onOpen?: () => void;
}

/** The question mark beside a figure or a heading, which opens an explanation. */
export function ExplanationButton({ icon, size = 14, onOpen, ...content }: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    onOpen?.();
  };
  return (
    <>
      <BaseTouchable aria-label={`${content.title ?? ""}说明`} onPress={open}>
        <img src={icon} alt="" style={{ display: "block", width: size, height: size }} />
      </BaseTouchable>
      <Explanation isOpen={isOpen} onClose={() => setOpen(false)} {...content} />
    </>
  );
}
