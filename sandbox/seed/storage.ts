export const bucketName = "tavix";

/** Beneath it lies whatever somebody has uploaded, and nothing else: by that the app knows such files. */
export const uploadsPath = `/oss/${bucketName}`;
