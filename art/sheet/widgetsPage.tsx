/** One of each shared widget. */
import * as kit from '#game/common/widgets';

const PAINTS = ['yellow', 'blue', 'green', 'red'] as const;
const click = () => {};

export const widgetsPage = () => (
  <kit.Page>
    <kit.Paper x={10} y={60} w={730} h={1260} />
    <kit.Ribbon x={115} y={20} string="Widgets" />
    <kit.CloseButton x={670} y={34} click={click} />

    <kit.CandyButton x={45} y={140} size="large" string="Challenge" click={click} main />
    <kit.RoundButton x={460} y={152} mark="settings" click={click} />
    <kit.Checkbox x={590} y={170} chosen click={click} />
    {PAINTS.map((paint, i) => [
      <kit.CandyButton x={45 + i * 166} y={276} size={[158, 72]} paint={paint} string={paint} click={click} />,
      <kit.Bar x={45 + i * 166} y={370} w={158} h={36} paint={paint} share={(i + 1) / 4} />,
    ])}

    <kit.At x={45} y={430}>
      <kit.Tab w={180} string="Chosen" chosen click={click} />
      <kit.Tab x={184} w={180} string="Tab" click={click} />
      <kit.Well y={78} w={660} h={200} />
    </kit.At>
    <kit.Chip x={430} y={440} w={130} string="Chosen" chosen click={click} />
    <kit.Chip x={570} y={440} w={130} string="Chip" click={click} />
    {[1, 2, 3, 4, 5].map((quality, i) => [
      <kit.Frame x={51 + i * 131} y={534} q={quality} />,
      <kit.Stars x={113 + i * 131} y={682} count={quality * 3} size={24} />,
    ])}

    <kit.Row x={45} y={730} w={660} h={100} />
    <kit.Pill x={60} y={748} mark="gold" plus click={click} />
    <kit.Price x={320} y={778} mark="gem" string="120" />
    <kit.LevelTag x={410} y={758} string="Lv 42" />
    <kit.Tag x={580} y={778} string="New" />
    <kit.RedDot x={696} y={736} />

    <kit.Heading x={375} y={870} string="Lettering" />
    <kit.Title x={130} y={930} string="Title" />
    <kit.Text x={230} y={930} string="Plain text" paint={kit.color.ink} />
    <kit.Caption x={440} y={930} string="Caption" />
    <kit.Stamp x={610} y={930} text={undefined} string="Taken" />
    <kit.Separator x={75} y={990} w={600} />

    <kit.Entry x={50} y={1030} mark="mail" string="Entry" click={click} />
    <kit.Door x={160} y={1018} mark="shop" string="Door" click={click} />
    <kit.Tooltip x={290} y={1025} w={190} h={110} />
    <kit.Bubble x={500} y={1020} w={200} h={120} />
    <kit.Board x={45} y={1170} w={250} h={90} />
    <kit.Note x={500} y={1215} string="A note over a picture" />
  </kit.Page>
);
