/** What flies over the workshop: its name, and wares on their way to an order or to the codex. */
import { easing, instantiate, type Node, type Point, prefab, tween } from '#engine';
import { Icon, Title } from '#game/common/widgets';
import { SoundType } from '#game/module/SoundType';
import { getLargeEquipIcon } from '../looks';
import { playSound } from '../state';

export function showWorkshopName(screen: Node, name: string) {
  screen.getChildByName('workshopName')?.destroy();
  const title = screen.addChild(
    instantiate(prefab(() => <Title name="workshopName" text={name} y={-400} size={70} max={690} scale={0} />)),
  );
  tween(title)
    .to(22 / 60, { scale: 1 }, easing.backOut)
    .delay(0.5)
    .to(0.5, { opacity: 0 })
    .call(() => title.destroy())
    .start();
}

/** `target` is in world coordinates. */
export function flyWare(screen: Node, uuid: number, target: Point, onArrived?: () => void) {
  if (uuid <= 0) return;
  const ware = screen.addChild(
    instantiate(
      prefab(() => <Icon name="flyingWare" path={getLargeEquipIcon(uuid)} size={225} scale={0.8} opacity={0} />),
    ),
  );
  tween(ware)
    .to(0.5, { opacity: 255 })
    .to(0.8, { ...screen.toLocal(target), scale: 0 }, easing.sineOut)
    .call(() => {
      playSound(SoundType.collect);
      ware.destroy();
      onArrived?.();
    })
    .start();
}

export function pulse(node: Node) {
  node.stopTweens();
  tween(node).to(0.2, { scale: 1.1 }, easing.sineOut).to(0.2, { scale: 1 }, easing.backOut).start();
}
