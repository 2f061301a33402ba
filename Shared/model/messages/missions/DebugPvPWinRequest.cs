/*
 * Triggers the debug PvP win request; it has no payload of its own.
 */
namespace com.stonecrow.vyr.messages.missions;

public partial class DebugPvPWinRequest : Message
{
    public override int Type => MessageTypes.DEBUG_PVP_WIN_REQUEST;
}
