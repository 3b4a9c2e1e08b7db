/** What both result screens share: the ware on a page full of light, and its sale. */

import { easing, Label, Node, ref, refs, Sprite, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { At, Blocker, Burst, Confetti, Flat, Icon, Pulse, Sparks, TwinkleBurst } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { ForgeOutcome } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardFly } from '#game/module/services/mainMenu';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { brightInk, getLargeEquipIcon, saleIcon, wareOf } from '../looks';
import { pendingWare, raise, smithy } from '../state';
import { ANVIL } from '../workshop/Room';

/** The page's colours, by the ware's quality. */
const GROUNDS = ['#7f8fb0', '#3a86d8', '#7a4fc4', '#e2812c'];
const MIDDLE = { x: 375, y: 396 };

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithResultView: ForgeOutcome;
    BlacksmithResult2View: ForgeOutcome;
  }
}

export class FreshWare extends BaseView<ForgeOutcome> {
  grounds!: Node[];
  picture!: Sprite;
  flash!: Node;
  title!: Label;
  describe!: Label;
  coin!: Sprite;
  price!: Label;

  /** All buttons share this lock, as each of them takes the ware off the anvil. */
  protected readonly leaving = new RequestLock({ blocksInput: true });

  onOpen() {
    const row = wareOf(this.data);
    for (const [i, ground] of this.grounds.entries())
      ground.active = i + 1 === Math.min(row.equipQuality, GROUNDS.length);
    this.picture.path = getLargeEquipIcon(row.uuid);
    i18nUtil.t(this.title, row.name);
    this.title.color = brightInk(row.equipQuality);
    i18nUtil.t(this.describe, row.describe);
    this.coin.path = saleIcon(row);
    this.price.string = String(smithy().smithyForgeEquipInfo.price ?? 0);

    // The ware flies up from where the anvil stood.
    const { node } = this.picture;
    Object.assign(node, { y: MIDDLE.y - ANVIL.face, scale: 0.3, angle: 160 });
    tween(node).to(0.42, { y: 0, scale: 1, angle: 0 }, easing.backOut).start();
    tween(this.flash).to(0.3, { opacity: 0 }, easing.quadOut).start();
  }

  registerEvent() {
    // The ware may be gone already, through a request whose answer was lost or through another screen.
    this.follow(['smithyForgeEquipInfo'], () => pendingWare()?.uuid === this.data.uuid || this.close());
  }

  onClickSale() {
    playClickSound();
    this.sell();
  }

  protected sell() {
    const onSold = expecting({ rewards }, (answer) => {
      showRewardFly(answer.rewards);
      updateData(answer);
      raise(EventConst.BLACKSMITH_VIEW_REFRESH);
      this.close();
    });
    this.leaving.postReq(ServerMsg.smithy_sale_curr_equip, '', onSold);
  }
}

export function freshWareRefs() {
  const [[title, describe, price], [picture, coin]] = [refs(Label, 3), refs(Sprite, 2)];
  return { grounds: refs(Node, GROUNDS.length), flash: ref(Node), title, describe, price, picture, coin };
}

/** `cheers` adds confetti and twinkles, the more the finer the ware. */
export function FreshWareStage({ of, cheers }: { of: ReturnType<typeof freshWareRefs>; cheers?: boolean }) {
  return (
    <>
      <Blocker />
      {GROUNDS.map((paint, i) => (
        <At ref={of.grounds[i]} active={false}>
          <Burst paint={paint} {...MIDDLE} />
          {cheers && i > 0 && <Confetti h={860} count={i * 14} />}
          {cheers && (
            <At {...MIDDLE}>
              <TwinkleBurst count={8 + i * 12} reach={220 + i * 90} />
            </At>
          )}
        </At>
      ))}
      <At {...MIDDLE}>
        <Pulse swell={1.04} seconds={2.2} />
        <Icon name="ware" sprite={of.picture} size={310} />
      </At>
      {cheers && (
        <Sparks
          places={[
            [150, 300, 20],
            [604, 304, 24],
            [136, 492, 15],
          ]}
        />
      )}
      <Flat ref={of.flash} y={-200} w={750} h={1734} paint="#fffbe8" radius={0} opacity={cheers ? 220 : 0} />
    </>
  );
}
