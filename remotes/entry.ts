// A container is built from what it exposes; the bundler still asks for an entry.
export {}
