import { useState } from "react";
import { SearchStrip } from "./SearchStrip";

function Example({ first = "" }) {
  const [text, setText] = useState(first);
  return <SearchStrip value={text} placeholder="搜索客户姓名或手机号" onChangeText={setText} />;
}

export default {
  还没有输入: <Example />,
  已输入: <Example first="陈静" />,
};
