/*
 * Holds plain integers without checking them, so a minimum above its maximum stays as it was set,
 * and prints them all as one line of text.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>How units are protected from an early rush.</summary>
public sealed partial class BattleRushInfo : StoneCrowSerializable
{
    public int AttackDecr { get; set; }
    public int DecrPercForMinGroup { get; set; }
    public int DefenceDecr { get; set; }
    public int GroupCPMax { get; set; }
    public int GroupCPMin { get; set; }
    public int GroupRadius { get; set; }
    public int TickMax { get; set; }
    public int TickMin { get; set; }
    public int TickRecalcClose { get; set; }
    public int TickRecalcIn { get; set; }
    public int TickRecalcOut { get; set; }

    /// <summary>
    /// Doubled braces come out as single ones, so the text opens with BattleRushInfo{tickMin=. A
    /// new property appears here only once it is added by hand.
    /// </summary>
    public override string ToString() =>
        $"BattleRushInfo{{tickMin={TickMin}, tickMax={TickMax}, attackDecr={AttackDecr}, defenceDecr={DefenceDecr}, " +
        $"decrPercForMinGroup={DecrPercForMinGroup}, groupCPMin={GroupCPMin}, groupCPMax={GroupCPMax}, " +
        $"groupRadius={GroupRadius}, tickRecalcOut={TickRecalcOut}, tickRecalcIn={TickRecalcIn}, " +
        $"tickRecalcClose={TickRecalcClose}}}";
}
