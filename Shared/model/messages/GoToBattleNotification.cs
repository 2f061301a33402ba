/*
 * Sends a player to a battle server, giving the address, the session, the player's identifier and
 * the mission description.
 */
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages;

public partial class GoToBattleNotification : OutgoingMessage
{
    public override int Type => 2660;

    public int BattleId { get; set; }
    public string BattleSessionId { get; set; }
    public BattleMissionDescription Description { get; set; }
    /// <summary>
    /// Host and Port belong together as one address.
    /// </summary>
    public string Host { get; set; }
    public PlayerIdentifier Identifier { get; set; }
    public int Port { get; set; }
    public bool UseOrdinal { get; set; }
}
