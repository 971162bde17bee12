import { useEffect, useState } from "react";
import { oss } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { imageSize } from "@/native/pictures/imageSize";
import type { FeedItem } from "@/net/records/FeedItem";
import { Image } from "@/uiKit";
import { picturesOf } from "./picturesOf";
import styles from "./FeedPictureView.module.css";

type PressPicture = (pictures: string[], index: number) => void;

interface Props {
  content: FeedItem;
  handlePictureItemPress?: PressPicture;
}

/** An entry's own pictures: a single landscape, portrait or square one, or several in a grid. */
export function FeedPictureView({ content, handlePictureItemPress }: Props) {
  const pictures = picturesOf(content);
  const [first] = pictures;
  const press = (index: number) => handlePictureItemPress?.(pictures, index);
  if (!first) return null;
  if (pictures.length === 1) return <LonePicture key={first} uri={first} onPress={() => press(0)} />;
  return (
    <div className={pictures.length === 4 ? styles.square : styles.grid}>
      {pictures.map((uri, index) => (
        <PictureButton key={index} uri={uri} name={`第${index + 1}张图片`} shape="multiple" onPress={() => press(index)} />
      ))}
    </div>
  );
}

type Shape = "horizontal" | "vertical" | "multiple";

/** The shapes of the loaded pictures, by address. They give a row its height at once when it scrolls back into view. */
const shapes = new Map<string, Shape>();

function LonePicture({ uri, onPress }: { uri: string; onPress: () => void }) {
  const [shape, setShape] = useState<Shape | "unknown" | "missing">(shapes.get(uri) ?? "unknown");

  useEffect(() => {
    let isCurrent = true;
    void shapeOf(uri).then((found) => isCurrent && setShape(found ?? "missing"));
    return () => void (isCurrent = false);
  }, [uri]);

  if (shape === "missing") return null;
  if (shape === "unknown") return <div className={styles.horizontal} />;
  return <PictureButton uri={uri} name="图片" shape={shape} onPress={onPress} />;
}

/** The maximum width and height of the small copy from which the shape is determined, in pixels. */
const SAMPLE = 200;

async function shapeOf(uri: string): Promise<Shape | undefined> {
  const size = await imageSize(oss.resize({ uri, w: SAMPLE, h: SAMPLE, m: "m_lfit" }));
  if (!size) return undefined;
  const { width, height } = size;
  const shape = width > height ? "horizontal" : width < height ? "vertical" : "multiple";
  shapes.set(uri, shape);
  return shape;
}

const PictureButton = ({ uri, name, shape, onPress }: { uri: string; name: string; shape: Shape; onPress: () => void }) => (
  <BaseTouchable className={styles[shape]} aria-label={name} onPress={onPress}>
    <Image source={{ uri }} />
  </BaseTouchable>
);
