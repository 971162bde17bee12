/*
 * Shows the article row for its three sources.
 */
import { Information } from "./Information";

const timeCreated = "2024-12-23T08:05:00";
const open = () => {};

/**
 * The last entry has no title, picture or time: its title becomes "-", and the source stands alone
 * without the separator " | ".
 */
export default {
  "早报、资讯、转发的文章": (
    <>
      <Information
        data={{
          entity: { realm: "HEADLINE", entityId: 190007 },
          entry: { entity: { title: "天维财经早报 12月23日", avatar: "/pictures/article/1.svg" } },
          timeCreated,
        }}
        onPress={open}
      />
      <Information
        data={{
          entity: { realm: "ARTICLE", entityId: 1 },
          entry: {
            entity: {
              title: "给父母买保险之前，先把这三张体检报告放在一起看：健康告知里最容易漏掉的几项",
              avatar: "/pictures/article/2.svg",
            },
          },
          timeCreated,
        }}
        onPress={open}
      />
      <Information data={{ entity: { realm: "OWNER_CONTENT", entityId: 1 }, entry: { entity: {} } }} onPress={open} />
    </>
  ),
};
