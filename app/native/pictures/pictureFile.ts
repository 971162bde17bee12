/** Returns a picture as a file with this name and the extension of its type. A file keeps its own name. */
export function pictureFile(picture: Blob, name: string): File {
  if (picture instanceof File) return picture;
  const type = picture.type || "image/png";
  return new File([picture], `${name}.${/^image\/(\w+)/.exec(type)?.[1] ?? "png"}`, { type });
}
