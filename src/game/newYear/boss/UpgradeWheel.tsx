/** The wheel that seems to pick the bomb which the server has enhanced. */
import { Component, easing, Node, partsOf, type Ref, refs, tween } from '#engine';
import { NYBossIconHead } from '#game/common/utils/boardCell';
import { At, color, Disc, Icon, Pulse } from '#game/common/widgets';
import { NYGridType } from '#game/data/tables';
import { SoundType } from '#game/module/SoundType';
import { type Done, popIn, SoundLoop } from './motions';

const BOMBS: string[] = [NYGridType.Bomb, NYGridType.FireBomb, NYGridType.TimeBomb];
const PARTS = [...BOMBS, ...BOMBS];
const PART_ANGLE = 360 / PARTS.length;

export class UpgradeWheel extends Component {
  disc!: Node;
  icons!: Node[];

  readonly #loop = new SoundLoop(SoundType.ny_upgrade_loop);

  roll(kind: string, landed: Done) {
    const part = Math.max(0, BOMBS.indexOf(kind));
    for (const icon of this.icons) icon.scale = 1;
    this.#loop.start();
    popIn(this.node, 0.25).start();
    tween(Object.assign(this.disc, { angle: 0 }))
      .to(1, { angle: -540 }, easing.quadIn)
      .call(() => this.#loop.stop())
      .to(1.3, { angle: part * PART_ANGLE - 1080 }, easing.cubicOut)
      .call(() => {
        tween(this.icons[part]).to(0.25, { scale: 1.3 }, easing.backOut).start();
        landed();
      })
      .start();
  }

  override onDisable() {
    this.#loop.stop();
  }
}

export function Wheel({ wheel }: { wheel: Ref<UpgradeWheel> }) {
  const own = partsOf(UpgradeWheel);
  const icons = refs(Node, PARTS.length);
  return (
    <At name="wheel" x={375} y={500}>
      <UpgradeWheel ref={wheel} parts={own} icons={icons} />
      <Disc r={298} paint="#b48cff" opacity={110}>
        <Pulse swell={1.04} seconds={0.6} fadeTo={100} />
      </Disc>
      <Icon ref={own.disc} path="images/newYear/images/boss/wheel" size={540}>
        {PARTS.map((kind, part) => (
          <At turn={part * PART_ANGLE}>
            <Icon ref={icons[part]} path={NYBossIconHead + kind} y={-153} size={96} />
          </At>
        ))}
      </Icon>
      <Disc r={49} paint={color.ink} />
      <Disc r={43} paint={color.yellow} />
      <Icon icon="blueprint" size={58} />
      <Icon path="images/newYear/images/boss/pointer" y={-256} size={92} />
    </At>
  );
}
