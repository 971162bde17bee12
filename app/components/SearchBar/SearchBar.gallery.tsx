import { SearchBar } from "./SearchBar";

const none = () => {};

export default {
  还没有输入: <SearchBar value="" placeholder="请输入搜索内容" onChangeText={none} onCancel={none} />,
  "已输入，可以返回": <SearchBar value="稳盈" placeholder="请输入搜索内容" onChangeText={none} onCancel={none} onBack={none} />,
};
