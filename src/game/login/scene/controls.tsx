/** The bar and the name form of the login scene. */
import { EditBox, Label, Node, ProgressBar, type Ref, ref } from '#engine';
import {
  At,
  Bar,
  Box,
  Candy,
  CandyButton,
  color,
  Icon,
  Line,
  Paper,
  Ribbon,
  Slab,
  Text,
  Title,
} from '#game/common/widgets';
import { LoadingBar } from './LoadingBar';
import { NameForm } from './NameForm';
import { Still } from './picture';

const TRACK = { x: 65, y: 1158, w: 620, h: 46 };
const LONGEST_NAME = 16;

export function Progress({ bar }: { bar: Ref<LoadingBar> }) {
  const [proBar, walker] = [ref(ProgressBar), ref(Node)];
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
  const [nameBox, typed, button] = [ref(EditBox), ref(Label), ref(Candy)];
  const [placeholder, pencil] = [ref(Node), ref(Node)];
  return (
    <Paper name="nameForm" x={75} y={950} w={600} h={330} active={false}>
      <Ribbon x={40} y={-38} text="LOGIN_WHO" />
      <Slab
        x={53}
        y={81}
        w={494}
        h={68}
        radius={22}
        paint="#fffdf6"
        cutY={-7}
        deep={color.paperDeep}
        width={4.5}
        ink={color.muted}
      />
      <Box name="nameBox" x={50} y={83} w={500} h={68}>
        <Text ref={placeholder} text="LOGIN_NAME" x={26} y={34} size={28} paint="#b08d6c" />
        <Text label={typed} x={26} y={34} size={28} max={448} />
        <Icon ref={pencil} path="images/login/pencil" x={458} y={31} size={44} />
        <EditBox
          ref={nameBox}
          label={typed}
          placeholder={placeholder}
          padding={26}
          maxLength={LONGEST_NAME}
          changed={[NameForm, 'onNameChanged']}
          returned={[NameForm, 'onReturnKey']}
        />
      </Box>
      <CandyButton
        name="login"
        x={110}
        y={184}
        size="large"
        text="COMMON_LOGIN"
        candy={button}
        click={[NameForm, 'onClickLogin']}
      />
      <NameForm ref={form} {...{ nameBox, pencil, button }} />
    </Paper>
  );
}
