/** The rows of buttons beside the canvas. */

interface Choices {
  side: 'pages' | 'options';
  title: string;
  names: string[];
  choose: (name: string) => void;
}

/** Adds a row of buttons at the top of its side. A row with the same title is replaced. */
export function addChoices({ side, title, names, choose }: Choices) {
  const section = Object.assign(document.createElement('section'), { id: title });
  section.append(Object.assign(document.createElement('h2'), { textContent: title }));
  for (const name of names) {
    const button = Object.assign(document.createElement('button'), {
      textContent: name.replace(/^(data\/scenery|audio)\//, ''),
    });
    button.addEventListener('click', () => {
      for (const other of document.querySelectorAll(`#${side} button`)) other.ariaPressed = String(other === button);
      choose(name);
    });
    section.append(button);
  }
  document.getElementById(title)?.remove();
  document.getElementById(side)?.prepend(section);
}
