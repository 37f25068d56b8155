/** The five small buttons at the edges of every screen. Only the full-screen button does anything. */
import { idOfFile } from '../library/given-ids.ts';
import { linkNames as names } from '../library/shared/link-bar.ts';
import type { ShellServices } from '../library/shell.ts';
import type { Clip, Library } from '../stage/index.ts';
import type { Page } from './page.ts';

type Name = (typeof names)[number];

export interface FullScreen {
  readonly available: boolean;
  toggle(): void;
  request(): void;
}

/**
 * Switching off leaves mouseChildren as it was; switching on makes the button take the touch as a
 * whole.
 */
const enable = (button: Clip, on: boolean): void => {
  button.mouseEnabled = button.buttonMode = on;
  if (on) button.mouseChildren = false;
};

export class LinkBar implements Pick<ShellServices, 'allBtnName' | 'allBtnLinks' | 'toogleFullScreenBtn'> {
  /** pictures of the manifest that cover the icons */
  btn1Img = '';
  btn2Img = '';
  /** where each button stood when its screen was made */
  private readonly homes = new WeakMap<Clip, number>();

  constructor(
    private readonly page: Page,
    private readonly clips: Library,
    private readonly fullScreen: FullScreen,
    /** the phone's app shows no more than the maker's logo */
    readonly isAPK: boolean,
  ) {}

  /**
   * Looked up anew at each call, since the current screen changes; undefined while there is none.
   */
  private buttons(): Record<Name, Clip> | undefined {
    const screen = this.page.currentScreen;
    return screen && (Object.fromEntries(names.map(name => [name, screen.child(name)])) as Record<Name, Clip>);
  }

  allBtnName(): void {
    const bar = this.buttons();
    if (!bar) return;
    const { page } = this;
    for (const name of names) {
      const button = bar[name];
      // Done once for each button: a second run would note a place it has since been moved to, and
      // add another icon.
      if (!this.homes.has(button)) this.prepare(name, button);
      button.name = name;
    }

    // the others move up where a button is switched off
    const [first, second, third] = [bar.BtnFacebook, bar.BtnYouTube, bar.fullScreenBtn].map(button => this.homes.get(button)!);
    // With Facebook off and YouTube on, YouTube takes the first place and full screen the second.
    // With both on, each stands at its own home; with both off, full screen takes the first.
    bar.BtnYouTube.x = page.fb_Link || !page.youtube_Link ? second : first;
    bar.fullScreenBtn.x = page.fb_Link && page.youtube_Link ? third : page.fb_Link || page.youtube_Link ? second : first;

    if (this.isAPK) {
      for (const name of names) {
        bar[name].mouseEnabled = false;
        bar[name].visible = name === 'BtnVNQ';
      }
      // In the app the link flags below are never applied, so they can't make a button touchable
      // again.
      return;
    }
    enable(bar.BtnFacebook, (bar.BtnFacebook.visible = page.fb_Link));
    enable(bar.BtnYouTube, (bar.BtnYouTube.visible = page.youtube_Link));
    enable(bar.BtnVNQ, page.vnqlogo_Link);
    enable(bar.moreBtn, page.circlelogo_Link);
    if (page.creditScreen) page.creditScreen.child('toviURL').mouseEnabled = page.showLink;
  }

  /**
   * Notes the button's place before anything moves it, and gives two of the buttons their
   * pictures.
   */
  private prepare(name: Name, button: Clip): void {
    this.homes.set(button, button.x);
    const icon = (path: string, x: number, y: number, scale: number) => {
      // The folder and the ending are cut off before the id is sought: 'images/fb.png' becomes
      // 'fb'.
      const picture = this.clips.make({ of: idOfFile(path.replace(/^.*\/|\.\w+$/g, '')) });
      // two of them would cast two shadows
      for (const own of button.children) own.visible = false;
      // Added only after the loop has hidden the button's own children, or it would be hidden with
      // them.
      button.add(Object.assign(picture, { x, y, scale }));
    };
    if (name === 'BtnFacebook') icon(this.btn1Img || 'images/fb.png', -30.5, -29.7, 0.4);
    if (name === 'BtnYouTube') icon(this.btn2Img || 'images/utube.png', -31.1, -30.3, 0.41);
  }

  allBtnLinks(name: string): void {
    const button = this.buttons()?.fullScreenBtn;
    if (name !== 'fullScreenBtn' || !button || !this.fullScreen.available) return;
    // A mobile device only ever asks for full screen here, and its icon stays as it is.
    if (this.page.isMobile) this.fullScreen.request();
    else {
      this.fullScreen.toggle();
      // The icon itself tells the state: if fullScreen1 is visible, the mode was off, so true is
      // passed and fullScreen2 takes its place.
      this.showIcon(button, button.child('fullScreen1').visible);
    }
  }

  toogleFullScreenBtn(): void {
    const button = this.buttons()?.fullScreenBtn;
    if (!button) return;
    // 'windows' stands for whatever is neither iOS nor Android, so the button goes only on those
    // two.
    if (this.page.detectDevice !== 'windows') button.visible = false;
    if (!this.page.isMobile) this.showIcon(button, this.page.fullScreenMode);
  }
  private showIcon(button: Clip, full: boolean): void {
    button.child('fullScreen1').visible = !full;
    button.child('fullScreen2').visible = full;
  }
}
