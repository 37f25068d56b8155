// When the page's own code can't be had, there is a button that tries again: so this stands alone, and comes first.
addEventListener('error', event => event.target.tagName === 'SCRIPT' && document.body.classList.add('failed'), true);
addEventListener('click', event => event.target.id === 'again' && location.reload());
