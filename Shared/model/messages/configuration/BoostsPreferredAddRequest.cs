/*
 * Names the boost to add by integer id, not by BoostType.
 */
namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredAddRequest : Message
{
    public override int Type => MessageTypes.BOOSTS_PREFERRED_ADD_REQUEST;

    public int BoostId { get; set; }
}
