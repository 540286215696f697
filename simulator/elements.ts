type Children = Array<Node | string>

/** Why a knob can't work now, in words. */
export type Obstacle = () => string | false | undefined

export function element<K extends keyof HTMLElementTagNameMap>(
  name: K,
  properties: Record<string, unknown> = {},
  ...children: Children
) {
  const made = Object.assign(document.createElement(name), properties)
  made.append(...children)
  return made
}

/**
 * For what the app tells nobody: whether it scans, who has signed in, what its page looks like. `show` changes nothing that
 * stands there already: a page that is drawn anew each time would slow the app down.
 */
export function keepShowing(show: () => void) {
  show()
  setInterval(show, 300)
}

/** A tick on the knob says that it worked; the words of an error, below it, why it didn't. */
async function press(knob: HTMLButtonElement, act: () => unknown) {
  const place = knob.closest('.row')
  place?.querySelector('output')?.remove()
  knob.classList.remove('done')
  try {
    await act()
    knob.classList.add('done')
    setTimeout(() => knob.classList.remove('done'), 1200)
  } catch (error) {
    place?.append(element('output', {textContent: (error as Error).message}))
  }
}

export function button(text: string, act: () => unknown, obstacle?: Obstacle) {
  const knob = element('button', {type: 'button', textContent: text, onclick: () => press(knob, act)})
  if (obstacle) {
    keepShowing(() => {
      const why = obstacle() || ''
      if (why !== knob.title) Object.assign(knob, {disabled: Boolean(why), title: why})
    })
  }
  return knob
}

/** Switches one of the phone's records, and tells how it stands. */
export function toggle(name: string, [on, off]: string[], record: {get(): boolean; set(value: boolean): void}) {
  const knob = element('button', {
    type: 'button',
    className: 'toggle',
    onclick() {
      record.set(!record.get())
      show()
    },
  })
  function show() {
    knob.textContent = `${name}：${record.get() ? on : off}`
    knob.ariaPressed = String(record.get())
  }
  show()
  addEventListener('storage', show)
  return knob
}

export const input = (label: string, value: string) => element('input', {ariaLabel: label, value})

/** Beside the title stands what keeps some of the knobs from working. */
export function section(title: string, ...children: Children) {
  const note = element('small')
  const made = element('section', {}, element('h3', {}, title, note), ...children)
  keepShowing(() => {
    const reasons = [...made.querySelectorAll<HTMLButtonElement>('button:disabled')].map(({title}) => title)
    const told = [...new Set(reasons)].filter(Boolean).join('；')
    const text = told && `灰色按钮：${told}`
    if (text !== note.textContent) note.textContent = text
  })
  return made
}

/** Two knobs a line. Those that don't tell their own name get it written above them. */
export const row = (...children: Children) =>
  element(
    'div',
    {className: 'row'},
    ...children.map(child =>
      child instanceof HTMLInputElement || child instanceof HTMLSelectElement
        ? element('div', {className: 'named'}, element('span', {textContent: child.ariaLabel}), child)
        : child,
    ),
  )

/** Offers texts to choose from, each with its value. */
export const select = (label: string, options: Record<string, string>, onChange?: (value: string) => unknown) =>
  element(
    'select',
    {ariaLabel: label, onchange: (event: Event) => onChange?.((event.target as HTMLSelectElement).value)},
    ...Object.entries(options).map(([textContent, value]) => element('option', {textContent, value})),
  )

/** Inputs with a button that hands their texts over. */
export function form(
  submit: string,
  inputs: HTMLInputElement[],
  onSubmit: (...values: string[]) => unknown,
  obstacle?: Obstacle,
) {
  const knob = button(submit, () => onSubmit(...inputs.map(input => input.value)), obstacle)
  for (const input of inputs) {
    input.onkeydown = ({key}) => {
      if (key === 'Enter') knob.click()
    }
  }
  return row(...inputs, knob)
}
