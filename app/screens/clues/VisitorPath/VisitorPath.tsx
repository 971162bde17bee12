/*
 * Loads the path by which a new visitor came and shows it below a head with the visitor. The head
 * is drawn in renderAround, so it doesn't depend on the path having loaded, while the source and
 * the steps make up the body. Both read the same query, #path, and fall back to an empty path
 * while it has no data. A press on the head opens the visitor; a press on the source first asks
 * sourceTarget for the screen, which may take a request of its own.
 */
import type { ReactNode } from "react";
import { visitWords } from "@/cards/visitWords";
import { api, asArray } from "@/common";
import { autoConvertTime, autoYMDhm } from "@/common/displayText";
import { useToday } from "@/components/useToday";
import { visitorTarget } from "@/links/visitorTarget";
import type { RelayStep } from "@/net/records/RelayPath";
import type { Visitor } from "@/net/records/Visitor";
import { Screen } from "@/uiKit";
import { PathStep } from "../parts/PathStep";
import { PathHead } from "./PathHead";
import { PathSource } from "./PathSource";
import { sourceTarget } from "./sourceTarget";
import styles from "./VisitorPath.module.css";

export interface VisitorPathParams {
  /** One of today's new visitors. */
  item: Visitor;
}

/** Shows how a new visitor came: the adviser's share, and everybody who forwarded it. */
export class VisitorPath extends Screen<VisitorPathParams> {
  readonly #path = this.requiredQuery(() => api.getNewAddPath({ wechatInfoId: this.props.item.wechatInfoId ?? "" }));

  /**
   * An arrow function in a field, because it is handed to PathSource as a callback and must keep
   * its this.
   */
  readonly #openSource = async () => {
    const share = this.#path.data?.header;
    if (!share) return;
    const { data: target } = await this.callServer(sourceTarget, share, this.signedIn);
    // The adviser may have left the screen during the wait. Without this check, the content would
    // then open on top of whatever they went to.
    if (this.isInFront) this.openTarget(target);
  };

  override renderAround(body: ReactNode) {
    const { item } = this.props;
    const { data: path = {} } = this.#path;
    // The path's name and picture win over those in the item, which are used until the path has
    // loaded. An empty string in the path also falls back to the item.
    const visitor = { ...item, nickName: path.nickname || item.nickName, avatar: path.avatar || item.avatar };
    return (
      <>
        <PathHead visitor={visitor} path={path} onPress={() => this.openTarget(visitorTarget(visitor))} />
        <h2 className={styles.title}>人脉路径</h2>
        {body}
      </>
    );
  }

  override renderBody() {
    const { data: path = {} } = this.#path;
    // A path without viewPaths gives no steps, and the section then holds only the source.
    const steps = asArray(path.viewPaths);
    return (
      <section className={styles.path}>
        <PathSource share={path.header} onPress={this.#openSource} />
        {steps.map((step, index) => (
          <PathStep key={index} step={step} isLast={index === steps.length - 1}>
            <StepDescription step={step} />
          </PathStep>
        ))}
      </section>
    );
  }
}

/**
 * A component of its own, because useToday is a hook and can't be called in the methods of a class
 * component.
 */
function StepDescription({ step }: { step: RelayStep }) {
  useToday();
  return <p className={styles.deed}>{describeStep(step)}</p>;
}

/** Describes a step: when somebody forwarded the share and to whom, or when they opened it and for how long. */
function describeStep({ time, type, duration = 0 }: RelayStep): string {
  const { did, way } = visitWords("path", type);
  // A visit of 3725 seconds ends in "访问了: 01小时02分05秒", while a forward to a chat ends in "转发到:
  // 微信好友". The default of 0 keeps a visit without a duration printable.
  return `${autoYMDhm(time).trim()} ${did}${type === "VIEW" ? ` ${autoConvertTime(duration, true)}` : way}`;
}
