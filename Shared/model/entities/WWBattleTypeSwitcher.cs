/*
 * Holds three independent switches, one per battle type.
 */
namespace com.stonecrow.vyr.entities;

public partial class WWBattleTypeSwitcher : StoneCrowSerializable
{
    public bool Confrontation { get; set; }
    public bool Domination { get; set; }
    public bool Maneuvers { get; set; }
}
