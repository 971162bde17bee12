import { Component } from "react";
import { PageServices, type ServicePlace } from "@/cards/SharePageModules/Product/PageServices";
import { Product } from "@/cards/SharePageModules/SharePageModules";
import { enumType } from "@/common";
import type { ChosenService } from "@/net/records/ChosenService";
import type { OwnerContent } from "@/net/records/OwnerContent";

interface Props {
  screen: ConstructorParameters<typeof PageServices>[0];
  /** The page that was saved last. */
  saved?: OwnerContent;
}

interface State {
  /** Missing until the first request has ended. Nothing is shown before, so that no button changes while it is being pressed. */
  product?: readonly ChosenService[];
}

/** All articles that the adviser forwards have the same services. */
const place: ServicePlace = { entries: [{ position: "OWNER_CONTENT" }], picker: { type: enumType.type.forwardAssist } };

/** The services that customers see below the article. */
export class ArticleServices extends Component<Props, State> {
  override state: State = {};
  readonly #services = new PageServices(this.props.screen, place, (product) => this.setState({ product }));

  override componentDidMount(): void {
    void this.#load();
  }

  async #load(): Promise<void> {
    await this.#services.load();
    this.setState(({ product = [] }) => ({ product }));
  }

  /** Reloads the services after a save. They may have been changed on another phone, and customers see the platform's version. */
  override componentDidUpdate({ saved }: Props): void {
    if (saved !== this.props.saved) this.#services.reload();
  }

  override render() {
    const { product } = this.state;
    return (
      product && <Product data={{ title: "推荐服务", product }} onAdd={() => void this.#services.pick()} onShow={this.#services.open} />
    );
  }
}
