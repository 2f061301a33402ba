/*
 * Asks to replay a PvE mission without naming one in this message.
 */
namespace com.stonecrow.vyr.messages;

public partial class ReplayPvEMissionRequest : Message
{
    public override int Type => 2606;
}
