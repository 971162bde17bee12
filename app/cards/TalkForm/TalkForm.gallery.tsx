import { TalkForm } from "./TalkForm";

const nothing = () => {};
const form = { onChange: nothing, onSave: nothing, hint: "保存后可在客户详情页查看沟通记录" };

export default {
  还没选客户: <TalkForm {...form} asksTime onPickCustomer={nothing} />,
  "客户已定，可以保存": <TalkForm {...form} name="王建国" content="下周三到访" />,
};
