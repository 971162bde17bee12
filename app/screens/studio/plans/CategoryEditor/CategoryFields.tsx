import { theme } from "@/common/theme";
import { Setting } from "@/uiKit";
import { OWN_CATEGORY, OWN_CATEGORY_NAME } from "../draft/categoryDraft";
import type { DraftCategory } from "../draft/PlanDraft";

interface Props {
  draft: DraftCategory;
  isChosen: boolean;
  /** Whether the share exceeds the limit. */
  isTooMuch: boolean;
  onPick: () => void;
  onChange: (changes: Partial<DraftCategory>) => void;
}

export function CategoryFields({ draft: { categoryId, categoryName, ratio }, isChosen, isTooMuch, onPick, onChange }: Props) {
  const isOwn = categoryId === OWN_CATEGORY;
  const chosen = isOwn ? OWN_CATEGORY_NAME : categoryName;
  return (
    <>
      <Setting type="selector" item={{ name: "分类", value: isChosen ? chosen : "", placeholder: "请选择分类" }} onPress={onPick} />
      {isOwn && (
        <Setting
          type="input"
          item={{ name: "分类名称", value: categoryName, placeholder: "请输入分类名称" }}
          onChangeText={(text) => onChange({ categoryName: text })}
        />
      )}
      <Setting
        type="input"
        item={{ name: "占比", value: ratio, placeholder: "0", unit: "%", keyboardType: "two-decimals" }}
        valueStyle={isTooMuch ? { color: theme.color.danger } : undefined}
        onChangeText={(text) => onChange({ ratio: text })}
      />
    </>
  );
}
