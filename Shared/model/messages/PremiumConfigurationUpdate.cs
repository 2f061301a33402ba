/*
 * Pushes a PremiumConfiguration by itself, the same type that UserConfiguration also carries.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class PremiumConfigurationUpdate : OutgoingMessage
{
    public override int Type => 1270;

    public PremiumConfiguration PremiumConfiguration { get; set; }
}
