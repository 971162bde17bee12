import { image } from "@/common/image";
import { Button, HSpaceing, Image } from "@/uiKit";

const { addCategory, addCategoryDisable } = image.strategy;

export const AddCategory = ({ isEnabled, onPress }: { isEnabled: boolean; onPress: () => void }) => (
  <>
    {HSpaceing}
    <Button
      full
      theme="light"
      enable={isEnabled}
      icon={<Image source={isEnabled ? addCategory : addCategoryDisable} style={{ width: 20, height: 20 }} />}
      onPress={onPress}
    >
      添加分类
    </Button>
    {HSpaceing}
  </>
);
