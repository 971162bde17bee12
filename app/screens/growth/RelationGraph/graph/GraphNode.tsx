/*
 * Draws the adviser, a group of visitors or a single visitor, depending on the `type` of the data.
 * `GraphNode` turns the node's state into the props that groups and visitors share, and passes the
 * index back to `onOpen`. Because of `memo`, a node renders again only when its own object or
 * another prop changes, which matters as the graph grows.
 */
import { memo } from "react";
import { image, oss, asNumber, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RoundPicture } from "@/uiKit";
import type { AtlasGroup, AtlasInvestor, AtlasRoot, GroupDays } from "./AtlasNode";
import type { PlacedNode } from "./placeArea";
import styles from "./GraphNode.module.css";

interface Props {
  node: PlacedNode;
  index: number;
  onOpen: (index: number) => void;
  onLongPress: (investor: AtlasInvestor) => void;
}

/** Renders a node of any type. `GraphMap` sets its position. */
export const GraphNode = memo(function GraphNode({ node: { data, state }, index, onOpen, onLongPress }: Props) {
  if (data.type === 0) return <RootNode root={data} />;
  // `isOpen` is already true while loading, so the hints disappear with the tap and return if
  // loading fails.
  const press = { isOpen: state !== undefined, isLoading: state === "loading", onPress: () => onOpen(index) };
  if (data.type === 1) return <GroupNode group={data} {...press} />;
  return <InvestorNode investor={data} {...press} onLongPress={() => onLongPress(data)} />;
});

interface NodeProps {
  isOpen: boolean;
  isLoading: boolean;
  onPress: () => void;
}

function RootNode({ root: { avatar } }: { root: AtlasRoot }) {
  return (
    <div className={styles.root}>
      <RoundPicture uri={avatar} alt="我" size={52} pixels={120} />
    </div>
  );
}

function InvestorNode({ investor, isOpen, isLoading, ...presses }: NodeProps & { investor: AtlasInvestor; onLongPress: () => void }) {
  const people = asNumber(investor.touchNum);
  // With a `touchNum` of 3, a closed visitor shows "可引荐3人". Once opened, or with 0 or no number,
  // this is empty, the label is trimmed to "访客" and the text below isn't rendered.
  const referral = !isOpen && people ? `可引荐${people}人` : "";
  return (
    <BaseTouchable
      className={styles.investor}
      activeOpacity={0.8}
      aria-label={`访客 ${referral}`.trim()}
      aria-busy={isLoading}
      {...presses}
    >
      <i style={{ backgroundImage: portraitOf(investor) }} />
      {referral && (
        <span>
          {referral}
          <br />
          长按查看
        </span>
      )}
    </BaseTouchable>
  );
}

/**
 * Returns the `background-image` of a visitor: their picture, and below it a blank avatar in case the picture can't be loaded.
 * With hundreds of `<img>` elements in round frames, moving the graph would be slow.
 */
function portraitOf({ avatar }: AtlasInvestor): string {
  const pictures = [image.blank.avatar];
  const own = asString(avatar);
  // CSS paints the first image on top, so the visitor's own picture must come before the blank
  // one.
  if (own) pictures.unshift(oss.round(own, 80));
  // The quotes keep brackets or spaces in an address from ending `url()` early.
  return pictures.map((address) => `url(${JSON.stringify(address)})`).join(", ");
}

/**
 * The type demands an entry for each `GroupDays`, so a new period can't be added there without its
 * texts and colours here.
 */
const looks: Record<GroupDays, { name: string; visited: string; colour: string; light: string }> = {
  1: { name: "近1天", visited: "近1天访问过", colour: "#f68762", light: "#ffe3da" },
  7: { name: "近1周", visited: "近1周访问过", colour: "#b992d1", light: "#f8ecff" },
  30: { name: "近1月", visited: "近1月访问过", colour: "#4caca6", light: "#dffffd" },
  90: { name: "近3月", visited: "近3月访问过", colour: "#60a8ef", light: "#ddeeff" },
  180: { name: "近6月", visited: "近6月访问过", colour: "#f7c671", light: "#fff7e9" },
  [-1]: { name: "全部", visited: "过去访问过", colour: "#e77171", light: "#ffecec" },
};

function GroupNode({ group: { group, page }, isOpen, isLoading, onPress }: NodeProps & { group: AtlasGroup }) {
  // `page` counts from 1, so the second node of the week reads "近1周 组2", followed by "近1周访问过"
  // until it is opened.
  const { name, visited, colour, light } = looks[group];
  return (
    <BaseTouchable className={styles.group} activeOpacity={0.8} aria-busy={isLoading} onPress={onPress}>
      <b style={{ background: colour }}>{name}</b>
      <i style={{ background: light, color: colour }}>{`组${page}`}</i>
      {!isOpen && <span>{visited}</span>}
    </BaseTouchable>
  );
}
