/*
 * Asks for a reset of preferred boosts; the type code alone says it.
 */
namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredResetRequest : Message
{
    public override int Type => MessageTypes.BOOSTS_PREFERRED_RESET_REQUEST;
}
