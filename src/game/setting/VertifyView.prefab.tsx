/** Two fields, over a line with advice or an error message. */
import { partsOf, prefab } from '#engine';
import {
  CandyButton,
  color,
  Dialog,
  Flat,
  Icon,
  iconPath,
  Page,
  Paragraph,
  Text,
  TextField,
} from '#game/common/widgets';
import { VertifyView } from './VertifyView';

const INNER = { x: 44, w: 552 };

export default prefab(() => {
  const view = partsOf(VertifyView);
  return (
    <Page name="VertifyView">
      <Dialog title="NAME_SMRZ_1" w={640} h={616}>
        <Paragraph text="NAME_SMRZ_6" x={48} y={88} w={544} h={92} />
        <TextField
          {...INNER}
          name="nameBox"
          box={view.nameBox}
          y={176}
          maxLength={30}
          hint="NAME_SMRZ_2"
          markPath={iconPath('pencil')}
        />
        <TextField
          {...INNER}
          name="codeBox"
          box={view.codeBox}
          y={276}
          maxLength={20}
          hint="NAME_SMRZ_3"
          markPath={iconPath('pencil')}
        />
        <Text
          name="tipLab"
          ref={view.tipLab}
          text="NAME_SMRZ_4"
          x={320}
          y={398}
          size={24}
          anchor="middle"
          max={INNER.w}
          paint={color.muted}
        />
        <Flat
          {...INNER}
          ref={view.errorNode}
          y={372}
          h={52}
          radius={20}
          paint="#ffd9cf"
          line={3}
          ink={color.red}
          active={false}
        >
          <Icon icon="warning" x={34} y={26} size={36} />
          <Text name="errorTipLab" label={view.errorTipLab} x={66} y={26} size={25} max={470} paint="#c02a3c" strong />
        </Flat>
        <CandyButton
          name="submit"
          x={140}
          y={448}
          size={[360, 108]}
          text="NAME_SMRZ_7"
          click={[VertifyView, 'onClickVertify']}
        />
      </Dialog>
      <VertifyView parts={view} />
    </Page>
  );
});
