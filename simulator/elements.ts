type Children = Array<Node | string>

export function element<K extends keyof HTMLElementTagNameMap>(
  name: K,
  properties: Record<string, unknown> = {},
  ...children: Children
) {
  const made = Object.assign(document.createElement(name), properties)
  made.append(...children)
  return made
}

export const button = (text: string, onclick: () => unknown, className = '') =>
  element('button', {type: 'button', textContent: text, onclick, className})

/** Switches one of the phone's records, and tells how it stands. */
export function toggle(name: string, [on, off]: string[], record: {get(): boolean; set(value: boolean): void}) {
  const knob = button('', () => {
    record.set(!record.get())
    show()
  })
  function show() {
    knob.textContent = `${name}：${record.get() ? on : off}`
    knob.className = record.get() ? '' : 'quiet'
  }
  show()
  addEventListener('storage', show)
  return knob
}

export const input = (label: string, value: string) => element('input', {ariaLabel: label, placeholder: label, value})

export const section = (title: string, ...children: Children) =>
  element('section', {}, element('h2', {textContent: title}), ...children)

export const row = (...children: Children) => element('div', {className: 'row'}, ...children)

/** Offers texts to choose from, each with its value. */
export const select = (label: string, options: Record<string, string>, onChange?: (value: string) => unknown) =>
  element(
    'select',
    {ariaLabel: label, onchange: (event: Event) => onChange?.((event.target as HTMLSelectElement).value)},
    ...Object.entries(options).map(([textContent, value]) => element('option', {textContent, value})),
  )

/** A line of inputs with a button that hands their texts over. */
export function form(submit: string, inputs: HTMLInputElement[], onSubmit: (...values: string[]) => unknown) {
  return element(
    'form',
    {
      onsubmit(event: SubmitEvent) {
        event.preventDefault()
        onSubmit(...inputs.map(input => input.value))
      },
    },
    ...inputs,
    element('button', {textContent: submit}),
  )
}
