namespace com.stonecrow.vyr.entities.battle;

/// <summary>A countdown; <see cref="Tick"/> is the tick at which it ends.</summary>
public sealed partial class BattleTimer : StoneCrowSerializable
{
    public bool Hidden { get; set; }
    public int Tick { get; set; }
    public bool Winning { get; set; }
}
