import { useId, type ReactNode } from "react";
import { textWidth } from "../Chart/textWidth";

export interface GaugeText {
  text: string;
  /** Position of the centre of the text. */
  x: number;
  y: number;
  fontSize: number;
  fill?: string;
}

const MARGIN = 2;
const blurred = { filter: "blur(3px)" };

/**
 * Draws texts over the children, and fades out the parts of the children behind the texts. This needs a mask, because
 * the background colour isn't known here.
 */
export function GaugeTexts({ texts, children }: { texts: readonly GaugeText[]; children: ReactNode }) {
  const id = useId();
  const everywhere = { x: "-100%", y: "-100%", width: "300%", height: "300%" };
  return (
    <>
      <mask id={id} maskUnits="userSpaceOnUse" {...everywhere}>
        <rect {...everywhere} fill="#fff" />
        {texts.map(({ text, x, y, fontSize }, index) => {
          const width = textWidth(text, fontSize) + 2 * MARGIN;
          const height = fontSize + 2 * MARGIN;
          return <rect key={index} x={x - width / 2} y={y - height / 2} width={width} height={height} rx={4} fill="#222" style={blurred} />;
        })}
      </mask>
      <g mask={`url(#${id})`}>{children}</g>
      {texts.map(({ text, x, y, fontSize, fill = "#fff" }, index) => (
        <text key={index} x={x} y={y} fontSize={fontSize} fill={fill} textAnchor="middle" dominantBaseline="central">
          {text}
        </text>
      ))}
    </>
  );
}
