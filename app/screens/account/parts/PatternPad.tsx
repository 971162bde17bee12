import { useState, type ComponentProps } from "react";
import { GesturePassword } from "@/uiKit";

type Feedback = Pick<ComponentProps<typeof GesturePassword>, "status" | "message">;

/** The minimum length of a pattern. A shorter one doesn't count as a wrong attempt. */
export const MIN_DOTS = 4;

interface PatternPadProps {
  /** The message until the adviser begins to draw. */
  question: string;
  /** The pattern in the small picture above the message. If it is undefined, there is no picture. */
  preview?: string;
  /** Returns the message to show after a pattern has been drawn, or undefined if the screen closes. */
  checkPattern: (pattern: string) => Promise<Feedback | undefined>;
}

/** The dots on which the adviser draws a pattern of the gesture lock. */
export function PatternPad({ question, preview, checkPattern }: PatternPadProps) {
  const [feedback, setFeedback] = useState<Feedback>({ message: question });

  const onEnd = async (pattern: string) => {
    try {
      const next = await checkPattern(pattern);
      if (next) setFeedback(next);
    } catch (error) {
      setFeedback(wrong(error instanceof Error ? error.message : String(error)));
    }
  };
  return (
    <GesturePassword
      {...feedback}
      interval={2000}
      pattern={{ visible: preview !== undefined, value: preview }}
      onStart={() => setFeedback({ message: "完成后松开手指" })}
      onEnd={(pattern) => void onEnd(pattern)}
    />
  );
}

export const wrong = (message: string): Feedback => ({ status: "wrong", message });
