/*
 * Asks to cancel joining a mission, without naming which one.
 */
namespace com.stonecrow.vyr.messages;

public partial class CancelJoinToMissionRequest : Message
{
    public override int Type => 2640;
}
