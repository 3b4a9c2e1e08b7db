/** The first screen: the title over its hill, and the bar. */
import { Label, Node, prefab, ref } from '#engine';
import { At, Board, CandyButton, color, Even, Page, Pulse, TapAnywhere, Title } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { platform } from '#game/platform/Platform';
import { LoginScene } from './LoginScene';
import { LoadingBar } from './scene/LoadingBar';
import { Progress } from './scene/Progress';
import { AgeBadge, LoginPicture, Notices } from './scene/picture';

/** By so much the bar and the large button move up where smaller ones stand below them. */
const ROOM_FOR_BUTTONS = 36;
const QUIET = { paint: 'blue', size: [230, 76] } as const;

export default prefab(() => {
  const hasButtons = platform.entry === 'onTap';
  const rise = hasButtons ? ROOM_FOR_BUTTONS : 0;
  const [bar, problem] = [ref(LoadingBar), ref(Label)];
  const [deck, problemNode, loginNode, twTips, yybLoginNode] = [ref(Node), ref(Node), ref(Node), ref(Node), ref(Node)];
  const authBtn = ref(Node);
  return (
    <Page name="LoadingScene">
      <LoginPicture />
      {!Global.isTW && <Notices />}
      <TapAnywhere click={[LoginScene, 'onClickMainNode']} />
      {!Global.isTW && <AgeBadge click={[LoginScene, 'onClickAge']} />}
      <At>
        <At ref={deck}>
          <At y={-rise}>
            <Progress bar={bar} />
          </At>
          <Title name="twTips" ref={twTips} active={false} text="ACCOUNT_8" x={375} y={1172} size={56} max={680}>
            <Pulse fadeTo={90} />
          </Title>
          {hasButtons && (
            <At name="twIcons" y={1246}>
              <CandyButton
                name="feedback"
                x={130}
                {...QUIET}
                mark="chat"
                text="ACCOUNT_1"
                click={[LoginScene, 'onClickTwkf']}
              />
              <CandyButton
                name="account"
                x={390}
                {...QUIET}
                mark="friends"
                text="ACCOUNT_2"
                click={[LoginScene, 'onclickTwbinding']}
              />
            </At>
          )}
          <CandyButton
            name="authBtn"
            ref={authBtn}
            active={false}
            x={185}
            y={1152}
            size="large"
            text="LOGIN_AUTHORISE"
            main
          />
          <CandyButton
            name="loginNode"
            ref={loginNode}
            active={false}
            x={185}
            y={1152 - rise}
            size="large"
            text="COMMON_LOGIN"
            click={[LoginScene, 'onClickBtn']}
            main
          />
          <At name="yybLoginNode" ref={yybLoginNode} active={false}>
            {(platform.storeLogins?.() ?? []).map(({ textKey, signIn }, index) => (
              <CandyButton x={90 + index * 300} y={1010} paint="blue" text={textKey} click={signIn} />
            ))}
          </At>
          <At name="problem" ref={problemNode} active={false}>
            <Board x={55} y={-128} w={640} h={108} radius={30} />
            <Even label={problem} x={375} y={-74} w={590} h={84} paint={color.paper} strong />
          </At>
        </At>
      </At>
      <LoginScene {...{ bar, problem, problemNode, deck, loginNode, twTips, authBtn, yybLoginNode }} />
    </Page>
  );
});
