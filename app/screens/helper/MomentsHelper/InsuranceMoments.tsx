import { api, image } from "@/common";
import type { ContentCategory } from "@/net/records/FeedItem";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { finishShareTask } from "@/storage/shareTasks";
import { MomentsHelper } from "./MomentsHelper";
import { PostList } from "./PostList";

/** The posts about insurance. Forwarding one completes a task of the insurance helper, which opens this screen. */
export class InsuranceMoments extends MomentsHelper {
  /** Completes the task at the press, because WeChat doesn't report whether the post was published. */
  protected override forward(post: MomentsPost): void {
    void finishShareTask("moments");
    super.forward(post);
  }

  protected override renderPosts(categories: ContentCategory[]) {
    const category = categories.findLast(({ realm }) => realm === "INS");
    if (!category) return this.renderEmpty({ source: image.icon.empty, title: "暂无内容" });
    return <PostList call={api.listInsMomentsContent} categoryId={category.id} actions={this.actions} />;
  }
}
