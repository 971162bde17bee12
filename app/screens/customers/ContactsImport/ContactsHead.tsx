import { BaseTouchable } from "@/components/baseControls";
import { SearchField } from "@/uiKit";
import styles from "./ContactsHead.module.css";

interface ContactsHeadProps {
  text: string;
  isSearching: boolean;
  onSearch: () => void;
  onChangeText: (text: string) => void;
  onCancel: () => void;
  chooseMoreText: string;
  onChooseMore: () => void;
}

export function ContactsHead({ text, isSearching, onSearch, onChangeText, onCancel, chooseMoreText, onChooseMore }: ContactsHeadProps) {
  const cancel = () => {
    // Closes the keyboard.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    onCancel();
  };
  return (
    <div className={styles.head} onFocus={({ target }) => target instanceof HTMLInputElement && onSearch()}>
      <SearchField value={text} placeholder="搜索联系人" onChangeText={onChangeText} />
      <BaseTouchable onPress={isSearching ? cancel : onChooseMore}>{isSearching ? "取消" : chooseMoreText}</BaseTouchable>
    </div>
  );
}
