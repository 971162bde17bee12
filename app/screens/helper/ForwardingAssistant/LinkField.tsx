import { useState } from "react";
import { image } from "@/common";
import { BaseTextInput, BaseTouchable } from "@/components/baseControls";
import type { TextField } from "@/components/baseControls/BaseTextInput";
import { Button } from "@/uiKit";
import styles from "./ForwardingAssistant.module.css";

interface Props {
  link: string;
  onChange: (text: string) => void;
  onEdit: () => void;
  onShowTutorial: () => void;
}

/** Defined outside the component, because React would call a new function after each render and focus the field again. */
const focusAtOnce = (field: TextField | null) => field?.focus();

const invitation = "添加微信公众号文章链接";

/** A button that turns into a field for the article's link when it is tapped. */
export function LinkField({ link, onChange, onEdit, onShowTutorial }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <section className={styles.link}>
      {isOpen ? (
        <BaseTextInput
          ref={focusAtOnce}
          multiline
          inputMode="url"
          aria-label={invitation}
          placeholder={invitation}
          className={styles.field}
          value={link}
          onChangeText={onChange}
          onBlur={() => setOpen(link !== "")}
        />
      ) : (
        <BaseTouchable className={styles.invitation} onPress={() => setOpen(true)}>
          <img src={image.leads.helper.add} alt="" />
          {invitation}
        </BaseTouchable>
      )}
      <Button enable={link !== ""} onPress={onEdit}>
        编辑文章
      </Button>
      <BaseTouchable className={styles.tutorial} onPress={onShowTutorial}>
        使用教程&gt;&gt;
      </BaseTouchable>
    </section>
  );
}
