/*
 * Asks to degrade all upgrades for the given integer UnitType.
 */
namespace com.stonecrow.vyr.messages;

[TextFields]
public partial class DegradeAllRequest : Message
{
    public override int Type => MessageTypes.DEGRADE_ALL_REQUEST;

    public int UnitType { get; set; }
}
