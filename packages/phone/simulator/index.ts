/** Offers an operation to the page that plays the phone. A real phone has no such page. */
export function offerKnob(_name: string, _operation: (...values: never[]) => unknown) {}
