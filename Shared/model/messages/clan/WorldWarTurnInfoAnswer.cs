/*
 * Carries the state of a world war turn: the current and previous turns, an owner and both sides'
 * scores.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnInfoAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.WORLD_WAR_TURN_INFO_ANSWER;
    /// <summary>
    /// The paired message is WorldWarTurnInfoConfirmation, whose type code ends in CONFIRM, not
    /// REQUEST.
    /// </summary>
    public override int RequestType => MessageTypes.WORLD_WAR_TURN_INFO_CONFIRM;

    public WorldWarTurn Turn { get; set; }
    public WorldWarTurn Previous { get; set; }
    public Fraction Owner { get; set; }
    public int ScoreConfederation { get; set; }
    public int ScoreResistance { get; set; }
}
