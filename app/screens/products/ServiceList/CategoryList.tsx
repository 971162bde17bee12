import { memo } from "react";
import type { User } from "@/common/User";
import { familyLists, type FamilyListProps } from "./familyLists";

type Props = Omit<FamilyListProps, "context"> & { user: User };

/** The services of a category. The screen is drawn with every turn of a page, the lists only when something about them changes. */
export const CategoryList = memo(function CategoryList({ user, ...props }: Props) {
  const List = familyLists[props.category.firstProperty!]!;
  return <List {...props} context={{ user, token: user.token }} />;
});
