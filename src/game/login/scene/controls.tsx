/** The bar and the name form of the login scene. */
import { EditBox, Label, Node, type Ref, ref } from '#engine';
import { At, Bar, Candy, CandyButton, Icon, Line, Paper, Ribbon, TextField, Title } from '#game/common/widgets';
import { MaskProgress } from '#game/module/MaskProgress';
import { LONGEST_NAME } from '#game/rules/playerName';
import { LoadingBar } from './LoadingBar';
import { NameForm } from './NameForm';
import { Still } from './picture';

const TRACK = { x: 65, y: 1158, w: 620, h: 46 };

export function Progress({ bar }: { bar: Ref<LoadingBar> }) {
  const [proBar, walker] = [ref(MaskProgress), ref(Node)];
  const [proLab, proLab2, pointLab] = [ref(Label), ref(Label), ref(Label)];
  return (
    <At name="proNode" active={false}>
      <Bar name="proBar" {...TRACK} paint="yellow" bar={proBar} label={proLab2} />
      <Icon path="images/login/flag" x={TRACK.x + TRACK.w + 2} y={TRACK.y - 22} size={70} />
      <At x={TRACK.x} y={TRACK.y + 8}>
        <node ref={walker} scale={0.35}>
          <Still hero="pail" />
        </node>
      </At>
      <Line x={375} y={1248}>
        <Title name="proLab" text="COMMON_LOAD" label={proLab} size={31} max={640} />
        <At width={30}>
          <Title label={pointLab} x={-15} size={31} anchor="start" />
        </At>
      </Line>
      <LoadingBar ref={bar} {...{ proBar, proLab, proLab2, pointLab, walker }} />
    </At>
  );
}

export function Form({ form }: { form: Ref<NameForm> }) {
  const [nameBox, button] = [ref(EditBox), ref(Candy)];
  return (
    <Paper name="nameForm" x={75} y={950} w={600} h={330} active={false}>
      <Ribbon x={40} y={-38} text="LOGIN_WHO" />
      <TextField
        name="nameBox"
        box={nameBox}
        x={50}
        y={78}
        w={500}
        maxLength={LONGEST_NAME}
        hint="LOGIN_NAME"
        markPath="images/login/pencil"
        changed={[NameForm, 'onNameChanged']}
        returned={[NameForm, 'onReturnKey']}
      />
      <CandyButton
        name="login"
        x={110}
        y={184}
        size="large"
        text="COMMON_LOGIN"
        candy={button}
        click={[NameForm, 'onClickLogin']}
      />
      <NameForm ref={form} {...{ nameBox, button }} />
    </Paper>
  );
}
