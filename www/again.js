// When the page's own code can't be had, there is a button that tries again: so this stands alone, and comes first.
const offer = () => document.body.classList.add('failed');
addEventListener('error', event => event.target.tagName === 'SCRIPT' && offer(), true);
// What hangs says nothing: its percentage stands still. A slow line's goes on, and nobody should begin it anew.
let before;
setInterval(() => {
  const now = !preloader_wynna.hidden && progress_count.textContent;
  if (now && now === before) offer();
  before = now;
}, 20_000);
// While the server is gone, the browser's error page would take the place of the game.
const reload = ({ ok }) => ok && location.reload();
addEventListener('click', event => event.target.id === 'again' && fetch(location.href, { cache: 'no-store' }).then(reload, () => {}));
