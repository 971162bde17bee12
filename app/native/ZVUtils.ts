import { newUUID } from "./newUUID";

export interface MeasuringRequest {
  texts: string[];
  /** The line height. */
  height?: number;
  fontFamily: string;
  fontSize: number;
  fontWeight?: string;
}

/** Creates ids, and measures texts before they are rendered. */
export const ZVUtils = {
  async getUUID(callback?: (uuid: string) => void): Promise<string> {
    const uuid = newUUID();
    callback?.(uuid);
    return uuid;
  },

  MeasureText: {
    /** Returns the width of each text. */
    async widths(request: MeasuringRequest): Promise<number[]> {
      return measure(request).map(({ width }) => width);
    },

    /** Returns the line height for each text: `height` or, if it is missing, the height of the font. */
    async heights(request: MeasuringRequest): Promise<number[]> {
      return measure(request).map((line) => request.height ?? line.fontBoundingBoxAscent + line.fontBoundingBoxDescent);
    },
  },
};

function measure({ texts, fontFamily, fontSize, fontWeight = "normal" }: MeasuringRequest): TextMetrics[] {
  const canvas = document.createElement("canvas").getContext("2d");
  if (!canvas) throw new Error("无法测量文字");
  canvas.font = `${fontWeight} ${fontSize}px ${fontFamily}`;
  return texts.map((text) => canvas.measureText(text));
}
