import { useState, type ComponentProps } from "react";
import { GesturePassword } from "@/uiKit";

type Answer = Pick<ComponentProps<typeof GesturePassword>, "status" | "message">;

/** So few dots are refused before anybody looks at them. */
export const MIN_DOTS = 4;

interface PatternPadProps {
  /** What the adviser is asked for. */
  question: string;
  /** The pattern in the small picture above the question, which is missing without one. */
  preview?: string;
  /** Says what it thinks of a pattern; nothing when the screen goes on to something else. */
  checkPattern: (pattern: string) => Promise<Answer | undefined>;
}

/** Where the patterns of the gesture lock are drawn. */
export function PatternPad({ question, preview, checkPattern }: PatternPadProps) {
  const [answer, setAnswer] = useState<Answer>({ message: question });

  const onEnd = async (pattern: string) => {
    try {
      const next = await checkPattern(pattern);
      if (next) setAnswer(next);
    } catch (error) {
      setAnswer(wrong(error instanceof Error ? error.message : String(error)));
    }
  };
  return (
    <GesturePassword
      {...answer}
      interval={2000}
      pattern={{ visible: preview !== undefined, value: preview }}
      onStart={() => setAnswer({ message: "完成后松开手指" })}
      onEnd={(pattern) => void onEnd(pattern)}
    />
  );
}

export const wrong = (message: string): Answer => ({ status: "wrong", message });
