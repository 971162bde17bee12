import { Component, type ComponentType, type ReactNode, type Ref, useImperativeHandle } from "react";
import type { CardHandle, ParallaxCardProps } from "../engine/CardFactory";
import { ScrolledCards } from "./ScrolledCards";

/** Wraps a card, so that an error in it doesn't affect the other cards. The card then disappears until the page is refreshed. */
export function withErrorBoundary<Given extends ParallaxCardProps>(Card: ComponentType<Given>): ComponentType<Given> {
  return function GuardedCard(props: Given) {
    const { ref, refreshControl, children } = props;
    // Some cards contain the page's other cards, which must stay visible.
    const others = refreshControl && <ScrolledCards refreshControl={refreshControl}>{children}</ScrolledCards>;
    return (
      <CardErrorBoundary handle={ref} others={others}>
        <Card {...props} />
      </CardErrorBoundary>
    );
  };
}

interface Props {
  handle?: Ref<CardHandle>;
  others?: ReactNode;
  children: ReactNode;
}

class CardErrorBoundary extends Component<Props, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  readonly #restart = () => this.setState({ hasCrashed: false });

  override render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <>
        <Restart ref={this.props.handle} onRestart={this.#restart} />
        {this.props.others}
      </>
    );
  }
}

/** Replaces a card after an error. A refresh of the page shows the card again. */
function Restart({ ref, onRestart }: { ref?: Ref<CardHandle>; onRestart: () => void }) {
  useImperativeHandle(ref, () => ({ refresh: async () => onRestart() }));
  return null;
}
