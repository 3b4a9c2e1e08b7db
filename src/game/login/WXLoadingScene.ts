/** A mini-game's very first scene: the picture stands while the game's scripts are fetched. */
import { Component, DESIGN_HEIGHT, director, type Node, reportError } from '#engine';
import { Resource } from '#game/base/Resource';
import { Toast } from '#game/module/Toast';
import type { LoadingBar } from './scene/LoadingBar';

const FIRST_PROGRESS = 0.01;

export class WXLoadingScene extends Component {
  bar!: LoadingBar;
  deck!: Node;

  start() {
    Toast.init();
    this.onResize();
    this.bar.way = { step: 'start', progress: FIRST_PROGRESS };
    this.bar.node.active = true;
    this.moveOn().catch((error) => reportError(error, 'Opening the login'));
  }

  onResize() {
    if (this.deck) this.deck.y = -(this.node.height - DESIGN_HEIGHT) / 4;
  }

  private async moveOn() {
    // The login scene asks for them again, and can tell the player of a failure.
    await Resource.preloadScreen('main/MainScene').catch((error) => console.warn('The scripts did not come:', error));
    await Resource.preloadScreen('login/LoadingScene');
    this.bar.fill();
    await director.loadScene('LoadingScene');
  }
}
