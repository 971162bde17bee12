/*
 * Draws the pieces of a message in their order: emoticons as images, links as anchors, and other
 * text as strings, which React escapes. A press on a link goes to `onLinkTextClick` instead of the
 * browser.
 */
import { EMOTIONS_ZHCN } from "@/common/images/emotions";
import { messagePieces, type MessagePiece } from "./messagePieces";
import type { RowProps } from "./RowProps";
import styles from "./MessageTextContent.module.css";

/** A text with its emoticons and links. */
export const MessageTextContent = ({ msgText, onLinkTextClick }: Pick<RowProps, "msgText" | "onLinkTextClick">) => (
  <div className={styles.text}>
    {messagePieces(msgText).map((piece, index) => (
      <Piece key={index} {...piece} onLinkTextClick={onLinkTextClick} />
    ))}
  </div>
);

function Piece({ type, content, onLinkTextClick }: MessagePiece & Pick<RowProps, "onLinkTextClick">) {
  if (type === "emotion") return <img src={EMOTIONS_ZHCN[content]} alt={content} draggable={false} />;
  if (type === "text") return content;
  return (
    <a
      href={content}
      draggable={false}
      onClick={(event) => {
        // Without these two calls the browser would open the link, and the area around it would
        // report a press as well.
        event.preventDefault();
        event.stopPropagation();
        onLinkTextClick?.(content);
      }}
    >
      {content}
    </a>
  );
}
