import { EMOTIONS_ZHCN } from "@/common/emotions";
import { isImgMsgText } from "@/common/objectUtils/chatTexts";
import { messagePieces, type MessagePiece } from "./messagePieces";
import { PictureText } from "./PictureText";
import type { RowProps } from "./RowProps";
import styles from "./MessageTextContent.module.css";

/** A text with its emoticons and links, or the picture that the text names. */
export function MessageTextContent(row: RowProps) {
  if (isImgMsgText(row.msgText)) return <PictureText {...row} />;
  return (
    <div className={styles.text}>
      {messagePieces(row.msgText).map((piece, index) => (
        <Piece key={index} {...piece} onLinkTextClick={row.onLinkTextClick} />
      ))}
    </div>
  );
}

function Piece({ type, content, onLinkTextClick }: MessagePiece & Pick<RowProps, "onLinkTextClick">) {
  if (type === "emotion") return <img src={EMOTIONS_ZHCN[content]} alt={content} draggable={false} />;
  if (type === "text") return content;
  return (
    <a
      href={content}
      draggable={false}
      onClick={(event) => {
        event.preventDefault();
        event.stopPropagation();
        onLinkTextClick?.(content);
      }}
    >
      {content}
    </a>
  );
}
