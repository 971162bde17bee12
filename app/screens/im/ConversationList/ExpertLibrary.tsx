/*
 * Loads the experts for the adviser's id and shows them as up to two categories that fold open
 * separately. `formatData` turns the reply into categories, and a tap on an expert goes to the
 * caller, which decides whether a chat is possible. A list that is missing in the reply gives no
 * category, while an empty one still gives a heading.
 */
import { useState } from "react";
import { api, image, asArray } from "@/common";
import type { User } from "@/common/User";
import { BaseTouchable, Collapsible } from "@/components/baseControls";
import type { ImExpert } from "@/net/records/ImExpert";
import { FlatList, RoundPicture } from "@/uiKit";
import styles from "./ExpertLibrary.module.css";

interface Category {
  /** True for the enterprise's own experts. The platform's experts have no pictures. */
  isOwn: boolean;
  list: ImExpert[];
}

interface Props {
  user: User;
  onPress: (expert: ImExpert) => void;
}

/** The experts whom advisers can ask: the enterprise's own, and the platform's. */
export function ExpertLibrary({ user, onPress }: Props) {
  // Holds the `isOwn` values of the open categories, which works as there is at most one category
  // for each value. Both start closed with `[]`. Opening the platform's gives `[false]`, then the
  // enterprise's `[false, true]`, and closing the first leaves `[true]`.
  const [open, setOpen] = useState<readonly boolean[]>([]);
  const isOpen = ({ isOwn }: Category) => open.includes(isOwn);
  const toggle = ({ isOwn }: Category) => setOpen(open.includes(isOwn) ? open.filter((one) => one !== isOwn) : [...open, isOwn]);
  return (
    <FlatList
      api={api.getExpertList}
      param={{ currentEmployeeId: user.id }}
      formatData={({ expertList, zvExpertList }): Category[] => [
        ...(expertList ? [{ isOwn: true, list: asArray(expertList) }] : []),
        ...(zvExpertList ? [{ isOwn: false, list: asArray(zvExpertList) }] : []),
      ]}
      renderItem={({ item }) => (
        <>
          <BaseTouchable isRow className={styles.category} aria-expanded={isOpen(item)} onPress={() => toggle(item)}>
            <img src={isOpen(item) ? image.studio.im.professorExpand : image.studio.im.professorCollapse} alt="" />
            {item.isOwn ? `${user.shortBy || "-"}专家` : "Zorvane专家"}
          </BaseTouchable>
          <Collapsible collapsed={!isOpen(item)}>
            {item.list.map((expert, index) => (
              <BaseTouchable key={index} isRow className={styles.expert} onPress={() => onPress(expert)}>
                <RoundPicture uri={item.isOwn ? expert.headUrl : undefined} blank={image.studio.im.defaultAvator} size={36} pixels={72} />
                <span data-lines={1}>{expert.expertName || "-"}</span>
              </BaseTouchable>
            ))}
          </Collapsible>
        </>
      )}
      empty={{ title: "暂无内容" }}
    />
  );
}
