/*
 * Provides gallery examples of tiles in each upload state, and of tiles that can only be viewed.
 */
import { image } from "@/common/image";
import { AttachmentTiles } from "./AttachmentTiles";

const ignore = () => {};
/**
 * Tiles are keyed by `uri`, so the repeated avatar below gets a fragment to stay distinct.
 */
const { avatar, history } = image.blank;

export default {
  可以添加和删除: (
    <AttachmentTiles
      tiles={[{ uri: avatar }, { uri: `${avatar}#2`, upload: "running" }, { uri: history, upload: "failed" }]}
      onPress={ignore}
      onRemove={ignore}
      onAdd={ignore}
    />
  ),
  只能查看: <AttachmentTiles tiles={[{ uri: avatar }, { uri: history }]} onPress={ignore} />,
};
