/** Lets the card of a chosen buff fly to the button that shows all buffs gained. */
import { easing, type Node, random, ref, tween } from '#engine';
import type { AbyssBuffRow } from '#game/data/tables';
import { playCollect } from '#game/module/effects/flights';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { AbyssView } from '../AbyssView';
import { AbyssBuffItem, BuffCard } from './AbyssBuffItem';

export function flyBuff(buff: AbyssBuffRow, from: Node, waitSeconds: number) {
  const button = UIView._ins.getViewComponent<AbyssView>(ViewType.AbyssView)?.buffBtn;
  if (!button) return;
  const layer = UIView._ins.layerMap.uiLayer;
  const item = ref(AbyssBuffItem);
  const card = <BuffCard name="flyingBuff" item={item} />;
  item.value.show(buff);
  Object.assign(card, { position: layer.toLocal(from.toWorld()), parent: layer });
  tween(card)
    .by(0.3, { y: -50 }, easing.sineOut)
    .delay(waitSeconds)
    .to(0.3, { ...layer.toLocal(button.toWorld()), scale: 0.1 * random.int(2, 3) }, easing.sineOut)
    .call(() => {
      playCollect();
      card.destroy();
    })
    .start();
}
