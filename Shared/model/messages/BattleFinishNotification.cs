/*
 * Reports a battle's end, with the alliance, the last tick and the host and port to return to.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class BattleFinishNotification : ConfirmationMessage
{
    public override int Type => 5100;

    public BattleAlliance Alliance { get; set; }
    public string HostToReturn { get; set; }
    public int LastTick { get; set; }
    public int Port { get; set; }
}
