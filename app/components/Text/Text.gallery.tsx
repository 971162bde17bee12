import { Text } from "./Text";

export default {
  表单标题: <Text>预约信息</Text>,
};
