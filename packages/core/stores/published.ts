// Remote applications look these up by name, whether or not the host has a use for them.
import './bmsModal'
import './deliveryMargins'
import './hostStore'
