/** One invited player. */
import { Label, ref, refs } from '#engine';
import { PlayerHead, PlayerHeadItem } from '#game/common/cells';
import { shortName } from '#game/common/players';
import { color, Icon, Row, Text, Title } from '#game/common/widgets';
import type { InvitedPlayer } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';

const WIDTH = 562;

export class InviteRecordItem extends BaseItem<InvitedPlayer> {
  position!: Label;
  head!: PlayerHeadItem;
  playerName!: Label;

  override onData() {
    this.position.string = String(this.itemID + 1);
    this.head.data = { head: this.data.headImg };
    this.playerName.string = shortName(this.data.name);
  }
}

export function GuestRow() {
  const [position, playerName] = refs(Label, 2);
  const head = ref(PlayerHeadItem);
  return (
    <Row name="guest" w={WIDTH} h={104}>
      <InviteRecordItem {...{ position, playerName, head }} />
      <Title label={position} x={40} y={49} size={34} max={64} />
      <PlayerHead item={head} x={78} y={8} />
      <Text name="name" label={playerName} x={182} y={49} size={28} max={210} strong />
      <Text text="ACCINVITE_6" x={WIDTH - 60} y={49} size={25} anchor="end" max={104} paint={color.muted} strong />
      <Icon icon="check" x={WIDTH - 32} y={47} size={40} />
    </Row>
  );
}
