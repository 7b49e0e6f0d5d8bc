// The way into the host's live feed, from a card or a banner.
