import type { Cropping } from "@/native/pictures/Cropping";
import type { ApiResult } from "@/net/call";

/** Prepares the chosen photo for cropping. */
export async function openPhoto(file: File): Promise<ApiResult<Cropping>> {
  try {
    const { Cropping } = await import("@/native/pictures/Cropping");
    return { success: true, data: await Cropping.load(file) };
  } catch (error) {
    return { success: false, msg: error instanceof Error ? error.message : undefined };
  }
}
