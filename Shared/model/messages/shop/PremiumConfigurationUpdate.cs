/*
 * Delivers a whole PremiumConfiguration object in one update, with no separate fields for its
 * parts.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class PremiumConfigurationUpdate : OutgoingMessage
{
    public override int Type => MessageTypes.PREMIUM_CONFIGURATION_UPDATE;

    public PremiumConfiguration PremiumConfiguration { get; set; }
}
