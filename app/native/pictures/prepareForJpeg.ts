/** Fills the canvas with white, because transparent parts would be black in a JPEG. */
export function prepareForJpeg(context: CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D): void {
  context.fillStyle = "#fff";
  context.fillRect(0, 0, context.canvas.width, context.canvas.height);
  context.imageSmoothingQuality = "high";
}
