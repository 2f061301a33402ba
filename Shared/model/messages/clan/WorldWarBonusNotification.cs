/*
 * Reports the bonus of a world war turn, with separate totals and current-turn amounts of gold and
 * credits, and a flag about showing a window.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarBonusNotification : OutgoingMessage
{
    public override int Type => MessageTypes.WORLD_WAR_TURN_BONUS_NOTIFICATION;

    public int Gold { get; set; }
    public int Credits { get; set; }
    public int ClanRegions { get; set; }
    public int ClanCredits { get; set; }
    public int Authority { get; set; }
    public int CreditsCurrTurn { get; set; }
    public int GoldCurrTurn { get; set; }
    public bool ShowWindow { get; set; }
    /// <summary>
    /// From here down the turn, owner and score data travel with the message but are marked hidden
    /// for its text form.
    /// </summary>
    [Text(TextKind.Hidden)] public WorldWarTurn Turn { get; set; }
    [Text(TextKind.Hidden)] public WorldWarTurn Previous { get; set; }
    [Text(TextKind.Hidden)] public Fraction Owner { get; set; }
    [Text(TextKind.Hidden)] public int ScoreConfederation { get; set; }
    [Text(TextKind.Hidden)] public int ScoreResistance { get; set; }
}
