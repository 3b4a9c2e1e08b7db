/** One invited player. */
import { type Label, partsOf } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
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
  const parts = partsOf(InviteRecordItem);
  return (
    <Row name="guest" w={WIDTH} h={104}>
      <InviteRecordItem parts={parts} />
      <Title label={parts.position} x={40} y={49} size={34} max={64} />
      <PlayerHead item={parts.head} x={78} y={8} />
      <Text name="name" label={parts.playerName} x={182} y={49} size={28} max={210} strong />
      <Text text="ACCINVITE_6" x={WIDTH - 60} y={49} size={25} anchor="end" max={104} paint={color.muted} strong />
      <Icon icon="check" x={WIDTH - 32} y={47} size={40} />
    </Row>
  );
}
