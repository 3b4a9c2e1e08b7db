/** The hall with its fire at the top, the buttons to the boss and for the daily sign-in below it, and then the chat. */
import { Node, partsOf, type Ref, ref, refs } from '#engine';
import { GoodsTip, GoodsTipBox } from '#game/common/cells/GoodsTip';
import {
  At,
  Bar,
  BelowNotch,
  CandyButton,
  color,
  DarkBar,
  Entry,
  Figure,
  Flat,
  HStack,
  Icon,
  LowerPaper,
  Page,
  Paragraph,
  Picture,
  Plate,
  RedDot,
  RoundButton,
  Sparks,
  Tappable,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { Banner } from '../Banner';
import { ChatPanel } from '../chat/ChatPanel';
import { CorpsChatNode } from '../chat/CorpsChatNode';
import { CorpsMainNode } from './CorpsMainNode';

const SITTERS = [
  { who: 'spore', x: 300, y: 522, scale: 0.48 },
  { who: 'boo', x: 456, y: 520, scale: 0.48, flip: true },
  { who: 'crumb', x: 200, y: 534, scale: 0.5 },
  { who: 'bella', x: 552, y: 536, scale: 0.5, flip: true },
];
const DAILY = { x: 428, y: 564, size: [298, 120] } as const;
const DAILY_WORDS = { x: 196, y: 53, w: 168, h: 84, size: 34 };

export function HomePage({ page }: { page: Ref<Node> }) {
  const own = partsOf(CorpsMainNode);
  const [leaderButtons, goodsTip] = [refs(Node, 2), ref(GoodsTipBox)];
  const { chatNode, panel } = ChatPanel(goodsTip);
  const click = (method: string) => [CorpsMainNode, method] as const;

  const askFace = [
    <Icon ref={own.askIcon} icon="chestGold" x={66} y={52} size={82} />,
    <Title text="LEGION_13" {...DAILY_WORDS} />,
  ];
  const signFace = [
    <Icon icon="wheel" x={66} y={52} size={82} />,
    <Title text="CORPS_SIGN" {...DAILY_WORDS} size={38} />,
  ];

  return (
    <Page name="CorpsMainNode" ref={page} active={false}>
      <CorpsMainNode parts={own} leaderButtons={leaderButtons} />
      {chatNode}
      <Top>
        <BelowNotch />
        {SITTERS.map((sitter) => (
          <Figure {...sitter} shadow={46} />
        ))}
        <Picture path="images/corps/deck" y={536} w={750} h={40} />
        <Flat y={574} w={750} h={190} paint="#7d5cb8" radius={0} />

        <DarkBar x={12} y={56} w={726} h={136} radius={34} alpha={0.84}>
          <Banner banner={own.banner} x={12} y={2} size={132} />
          <HStack x={158} y={36} gap={14} anchor="start">
            <Title name="name" label={own.nameLab} size={36} max={350} />
            <RoundButton
              name="rename"
              ref={leaderButtons[0]}
              mark="pencil"
              y={-26}
              size={52}
              click={click('onClickBtnChangeName')}
            />
          </HStack>
          <Text name="id" label={own.idLab} x={704} y={36} size={23} anchor="end" paint="#cdbce6" strong />
          <Title
            name="level"
            label={own.levelLab}
            x={158}
            y={96}
            size={30}
            anchor="start"
            paint={color.gold}
            max={80}
          />
          <Bar name="medals" x={268} y={79} w={272} h={34} paint="yellow" bar={own.medalBar} label={own.medalLab} />
          <Icon icon="medal" x={268} y={94} size={56} />
          <Icon icon="friends" x={584} y={94} size={48} />
          <Title name="count" label={own.memberLab} x={614} y={96} size={27} anchor="start" max={96} />
        </DarkBar>

        <Entry
          name="members"
          x={24}
          y={208}
          mark="friends"
          text="CORPS_MEMBERS"
          dot={own.memberRed}
          click={click('onClickBtnMember')}
        />
        <Entry name="shop" x={24} y={330} mark="shop" text="COMMON_SHOP" click={click('onClickBtnShop')} />
        <Entry name="rules" x={648} y={208} mark="rules" text="COMMON_RULE_TITLE" click={click('onClickBtnHelp')} />
        <Entry
          name="settings"
          ref={leaderButtons[1]}
          x={648}
          y={330}
          mark="settings"
          text="CORPS_SETTINGS"
          click={click('onClickBtnChangeInfo')}
        />

        <Tappable name="trial" x={24} y={560} w={392} h={124} click={click('onClickBtnTrials')}>
          <Picture ref={own.trialPlate} path="images/corps/trial" w={392} h={124} />
          <Figure skeleton={own.trialBoss} x={318} y={106} scale={0.25} flip />
          <Icon name="lock" ref={own.trialLock} icon="lock" x={322} y={58} size={66} />
          <Title text="LEGION_58" art="images/lettered/LEGION_58" x={28} y={33} size={33} anchor="start" max={226} />
          <Paragraph
            name="note"
            label={own.trialLab}
            x={29}
            y={68}
            w={226}
            h={54}
            size={21}
            paint={color.white}
            strong
          />
          <RedDot ref={own.trialRed} x={380} y={10} />
        </Tappable>

        <LowerPaper y={704} />
        <CandyButton name="sign" ref={own.signButton} {...DAILY} face={signFace} click={click('onClickBtnSign')} main />
        <CandyButton
          name="ask"
          candy={own.askButton}
          {...DAILY}
          face={askFace}
          click={[CorpsChatNode, 'onClickBtnHelp']}
        >
          <Sparks
            ref={own.askGlow}
            places={[
              [30, 22, 13],
              [104, 18, 9],
              [100, 84, 11],
            ]}
          />
          <Plate ref={own.askTime} x={149} y={118} h={40} padding={8} alpha={0.92}>
            <HStack gap={4}>
              <Icon icon="clock" size={36} />
              <Text name="askTime" label={own.askTimeLab} size={23} paint={color.paper} strong />
              <At width={6} />
            </HStack>
          </Plate>
        </CandyButton>
      </Top>
      {panel}
      <GoodsTip goodsTip={goodsTip} />
    </Page>
  );
}
