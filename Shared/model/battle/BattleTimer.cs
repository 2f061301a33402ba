/*
 * Pairs a tick with flags for hiding and winning.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleTimer : StoneCrowSerializable
{
    public bool Hidden { get; set; }
    public int Tick { get; set; }
    public bool Winning { get; set; }
}
