/*
 * Carries two settable numbers under type 2604, which JoinPvpPlayersAnswer confirms as 2605.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinPvpPlayersRequest : Message
{
    public override int Type => 2604;

    public sbyte DebugState { get; set; }
    public int Players { get; set; }
}
