/** The first screen: the title over its hill, and the bar. */
import { partsOf, prefab } from '#engine';
import { At, BalancedText, Board, CandyButton, color, Page, TapAnywhere, Title } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { platform } from '#game/platform/Platform';
import { LoginScene } from './LoginScene';
import { Progress } from './scene/Progress';
import { AgeBadge, LoginPicture, Notices } from './scene/picture';

/** The bar and the large button move up by this much where smaller buttons stand below them. */
const ROOM_FOR_BUTTONS = 36;
const QUIET = { paint: 'blue', size: [230, 76] } as const;

export default prefab(() => {
  const hasButtons = platform.entry === 'onTap';
  const rise = hasButtons ? ROOM_FOR_BUTTONS : 0;
  const own = partsOf(LoginScene);
  return (
    <Page name="LoadingScene">
      <LoginPicture />
      {!Global.isTW && <Notices />}
      <TapAnywhere click={[LoginScene, 'onClickMainNode']} />
      {!Global.isTW && <AgeBadge click={[LoginScene, 'onClickAge']} />}
      <At>
        <At ref={own.deck}>
          <At y={-rise}>
            <Progress bar={own.bar} />
          </At>
          <Title name="twTips" ref={own.twTips} active={false} text="ACCOUNT_8" x={375} y={1172} size={56} max={680} />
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
            ref={own.authBtn}
            active={false}
            x={185}
            y={1152}
            size="large"
            text="LOGIN_AUTHORISE"
            main
          />
          <CandyButton
            name="loginNode"
            ref={own.loginNode}
            active={false}
            x={185}
            y={1152 - rise}
            size="large"
            text="COMMON_LOGIN"
            click={[LoginScene, 'onClickBtn']}
            main
          />
          <At name="yybLoginNode" ref={own.yybLoginNode} active={false}>
            {(platform.storeLogins?.() ?? []).map(({ textKey, signIn }, index) => (
              <CandyButton x={90 + index * 300} y={1010} paint="blue" text={textKey} click={signIn} />
            ))}
          </At>
          <At name="problem" ref={own.problemNode} active={false}>
            <Board x={55} y={-128} w={640} h={108} radius={30} />
            <BalancedText label={own.problem} x={375} y={-74} w={590} h={84} paint={color.paper} strong />
          </At>
        </At>
      </At>
      <LoginScene parts={own} />
    </Page>
  );
});
