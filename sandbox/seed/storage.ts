export const bucketName = "tavix";

/** The path of all uploads, and of nothing else. The app recognises uploads by it. */
export const uploadsPath = `/oss/${bucketName}`;
