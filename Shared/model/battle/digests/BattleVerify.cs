namespace com.stonecrow.vyr.entities.battle;

/// <summary>The start of a battle as each client saw it, for comparison.</summary>
public sealed partial class BattleVerify : StoneCrowSerializable
{
    public List<Coordinate> ChestsCoord { get; set; } = [];
    public List<int> ChestsId { get; set; } = [];
    public int Randompos { get; set; }
    public int Randompos2 { get; set; }
    public int Timestart { get; set; }

    public override string ToString() =>
        $"BattleVerify{{timestart={Timestart}, randompos={Randompos}, randompos2={Randompos2}, " +
        $"chestSize={ChestsId.Count}}} {typeof(BattleVerify).FullName}";
}
