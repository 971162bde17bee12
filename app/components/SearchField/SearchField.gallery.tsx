import { useState } from "react";
import { SearchField } from "./SearchField";

function Example({ first = "" }) {
  const [text, setText] = useState(first);
  return (
    <div style={{ display: "flex", padding: 12, background: "#fff" }}>
      <SearchField value={text} placeholder="搜索客户姓名或手机号" onChangeText={setText} />
    </div>
  );
}

export default {
  还没有输入: <Example />,
  已输入: <Example first="陈静" />,
};
