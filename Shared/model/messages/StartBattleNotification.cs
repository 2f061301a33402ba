/*
 * Server message that opens a battle, with its Battle object and tick data.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class StartBattleNotification : OutgoingMessage
{
    public override int Type => 5040;

    public Battle Battle { get; set; }
    public bool HalfControlled { get; set; }
    /// <summary>
    /// Starts at -1, so an unset tick differs from tick 0.
    /// </summary>
    public int Tick { get; set; } = -1;
    public int TickSize { get; set; }
}
