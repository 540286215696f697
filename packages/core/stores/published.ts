// Remote applications look these up by name, whether or not the host has a use for them.
import './bmsModal'
import './cartStores'
import './deliveryMargins'
import './hostStore'
