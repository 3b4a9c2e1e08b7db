/** The plain player card, with the post and a column of buttons below the troop. */
import { Label, Layout, Node, prefab, ref, refs, Sprite } from '#engine';
import { PLAYER_CARD_SIZE, PlayerCardPage } from '#game/common/players';
import { At, Box, CandyButton, HStack, Icon, Text } from '#game/common/widgets';
import { CARD_ROWS, CorpsPlayerInfoView } from './CorpsPlayerInfoView';

const BUTTON_HEIGHT = 92;
const MIDDLE = PLAYER_CARD_SIZE.w / 2;

export default prefab(() => {
  const [postLab, appointLab] = refs(Label, 2);
  const [manageRow, removeButton, applyButton] = refs(Node, 3);
  const badge = ref(Sprite);
  const own = { badge, postLab, manageRow, appointLab, removeButton, applyButton };
  const click = (method: string) => [CorpsPlayerInfoView, method] as const;
  return (
    <PlayerCardPage name="CorpsPlayerInfoView" view={(card) => <CorpsPlayerInfoView {...card} {...own} />}>
      <Icon sprite={badge} x={186} y={84} size={68} turn={14} />
      <HStack x={MIDDLE} y={526} gap={8}>
        <Icon icon="guild" size={44} />
        <Text name="post" label={postLab} size={28} strong />
      </HStack>
      <At x={MIDDLE} y={566} anchorY={1}>
        <Layout type="column" gapY={CARD_ROWS.buttons - BUTTON_HEIGHT} />
        <Box ref={manageRow} x={-305} w={610} h={BUTTON_HEIGHT}>
          <CandyButton
            name="appoint"
            label={appointLab}
            size={[299, BUTTON_HEIGHT]}
            click={click('onClickBtnAppoint')}
          />
          <CandyButton
            name="transfer"
            x={311}
            size={[299, BUTTON_HEIGHT]}
            paint="blue"
            text="LEGION_17"
            click={click('onClickBtnTransfer')}
          />
        </Box>
        <CandyButton
          name="remove"
          ref={removeButton}
          x={-130}
          size={[260, BUTTON_HEIGHT]}
          paint="red"
          text="LEGION_18"
          click={click('onClickBtnRemove')}
        />
        <CandyButton
          name="apply"
          ref={applyButton}
          x={-220}
          size={[440, BUTTON_HEIGHT]}
          text="LEGION_106"
          click={click('onClickBtnApply')}
        />
      </At>
    </PlayerCardPage>
  );
});
